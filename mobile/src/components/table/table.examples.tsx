import { Table, TableCell, TableRow } from './table'

const rows = [
  ['Weight', 'Daily amount'],
  ['5 kg', '95 g'],
  ['10 kg', '160 g'],
]

export default [
  {
    name: 'feeding guide',
    element: (
      <Table title="Feeding guide">
        {rows.map((cells, row) => (
          <TableRow key={row} accessbilityLabel={cells.join(', ')}>
            {cells.map((label) => (
              <TableCell
                key={label}
                label={label}
                isHeader={row === 0}
                style={{ padding: 'sm', width: '50%' }}
              />
            ))}
          </TableRow>
        ))}
      </Table>
    ),
  },
]
