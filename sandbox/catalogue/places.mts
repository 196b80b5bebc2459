/**
 * A point in decimal degrees, north and east positive. The table below is parsed once at load into
 * one entry per postcode area, and the lookups by postcode and by town both search it in order,
 * giving undefined when nothing fits. Their results can go straight into the distance function,
 * which needs nothing but the two coordinates.
 */
export type Position = { latitude: number; longitude: number }

/** The postcode areas of the United Kingdom with their post town and where that is. */
const areas =
  `AB Aberdeen 57.15 -2.11|AL St Albans 51.75 -0.34|B Birmingham 52.48 -1.9|BA Bath 51.38 -2.36|BB Blackburn 53.75 -2.48
BD Bradford 53.79 -1.75|BH Bournemouth 50.72 -1.88|BL Bolton 53.58 -2.43|BN Brighton 50.83 -0.14|BR Bromley 51.41 0.02
BS Bristol 51.45 -2.59|BT Belfast 54.6 -5.93|CA Carlisle 54.89 -2.93|CB Cambridge 52.2 0.12|CF Cardiff 51.48 -3.18
CH Chester 53.19 -2.89|CM Chelmsford 51.74 0.47|CO Colchester 51.89 0.9|CR Croydon 51.37 -0.1|CT Canterbury 51.28 1.08
CV Coventry 52.41 -1.51|CW Crewe 53.1 -2.44|DA Dartford 51.45 0.22|DD Dundee 56.46 -2.97|DE Derby 52.92 -1.48
DG Dumfries 55.07 -3.61|DH Durham 54.78 -1.57|DL Darlington 54.52 -1.55|DN Doncaster 53.52 -1.13|DT Dorchester 50.71 -2.44
DY Dudley 52.51 -2.08|E London 51.54 -0.03|EC London 51.52 -0.1|EH Edinburgh 55.95 -3.19|EN Enfield 51.65 -0.08
EX Exeter 50.72 -3.53|FK Falkirk 56 -3.78|FY Blackpool 53.82 -3.05|G Glasgow 55.86 -4.25|GL Gloucester 51.86 -2.24
GU Guildford 51.24 -0.57|HA Harrow 51.58 -0.33|HD Huddersfield 53.65 -1.78|HG Harrogate 53.99 -1.54|HP Hemel Hempstead 51.75 -0.47
HR Hereford 52.06 -2.72|HS Stornoway 58.21 -6.39|HU Hull 53.74 -0.34|HX Halifax 53.72 -1.86|IG Ilford 51.56 0.07
IP Ipswich 52.06 1.16|IV Inverness 57.48 -4.22|KA Kilmarnock 55.61 -4.5|KT Kingston 51.41 -0.3|KW Kirkwall 58.98 -2.96
KY Kirkcaldy 56.11 -3.16|L Liverpool 53.41 -2.98|LA Lancaster 54.05 -2.8|LD Llandrindod Wells 52.24 -3.38|LE Leicester 52.64 -1.13
LL Llandudno 53.32 -3.83|LN Lincoln 53.23 -0.54|LS Leeds 53.8 -1.55|LU Luton 51.88 -0.42|M Manchester 53.48 -2.24
ME Medway 51.39 0.54|MK Milton Keynes 52.04 -0.76|ML Motherwell 55.79 -3.99|N London 51.57 -0.1|NE Newcastle 54.98 -1.61
NG Nottingham 52.95 -1.15|NN Northampton 52.24 -0.9|NP Newport 51.58 -3|NR Norwich 52.63 1.3|NW London 51.55 -0.18
OL Oldham 53.54 -2.12|OX Oxford 51.75 -1.26|PA Paisley 55.85 -4.42|PE Peterborough 52.57 -0.24|PH Perth 56.4 -3.44
PL Plymouth 50.38 -4.14|PO Portsmouth 50.8 -1.09|PR Preston 53.76 -2.7|RG Reading 51.45 -0.97|RH Redhill 51.24 -0.17
RM Romford 51.58 0.18|S Sheffield 53.38 -1.47|SA Swansea 51.62 -3.94|SE London 51.48 -0.05|SG Stevenage 51.9 -0.2
SK Stockport 53.41 -2.16|SL Slough 51.51 -0.59|SM Sutton 51.36 -0.19|SN Swindon 51.56 -1.78|SO Southampton 50.91 -1.4
SP Salisbury 51.07 -1.8|SR Sunderland 54.91 -1.38|SS Southend-on-Sea 51.54 0.71|ST Stoke-on-Trent 53 -2.18|SW London 51.47 -0.17
SY Shrewsbury 52.71 -2.75|TA Taunton 51.02 -3.1|TD Galashiels 55.62 -2.81|TF Telford 52.68 -2.45|TN Tunbridge Wells 51.13 0.26
TQ Torquay 50.46 -3.53|TR Truro 50.26 -5.05|TS Middlesbrough 54.57 -1.24|TW Twickenham 51.45 -0.33|UB Southall 51.51 -0.38
W London 51.51 -0.2|WA Warrington 53.39 -2.6|WC London 51.52 -0.12|WD Watford 51.66 -0.4|WF Wakefield 53.68 -1.5
WN Wigan 53.55 -2.63|WR Worcester 52.19 -2.22|WS Walsall 52.59 -1.98|WV Wolverhampton 52.59 -2.13|YO York 53.96 -1.08|ZE Lerwick 60.15 -1.15`
    .split(/[|\n]/)
    .map((line) => {
      // The greedy middle group lets a town contain spaces: "HP Hemel Hempstead 51.75 -0.47" still
      // leaves the last two words as coordinates. A row has to begin with its code, as an indented
      // one would not match and would end up with an empty code and NaN for its position.
      const [, code = '', town = '', latitude, longitude] = /^(\w+) (.+) (\S+) (\S+)$/.exec(line) ?? []
      return { code, town, latitude: Number(latitude), longitude: Number(longitude) }
    })

/** Where a postcode's area has its post town; undefined: there is no such area. */
export const findPostcode = (postcode: string): (Position & { town: string }) | undefined => {
  // Takes the one or two letters right before the first digit, so "sw1a 1aa" gives "SW" and "M1
  // 1AE" gives "M". Text without that start gives undefined, which equals no area's code.
  const code = /^[A-Z]{1,2}(?=\d)/.exec(postcode.trim().toUpperCase())?.[0]
  return areas.find((area) => area.code === code)
}

export const findTown = (name: string): Position | undefined => {
  const town = name.trim().toLowerCase()
  // Several areas share the town London; the first row wins, so "London" means the position of E,
  // 51.54 and -0.03.
  return areas.find((area) => area.town.toLowerCase() === town)
}

/** Miles as the crow flies. */
export const milesBetween = (from: Position, to: Position): number => {
  const radians = (degrees: number) => (degrees * Math.PI) / 180
  const height = radians(to.latitude - from.latitude)
  const width = radians(to.longitude - from.longitude)
  // The haversine formula. The cosines narrow the east-west part, since meridians draw together
  // towards the poles. Squaring makes the direction irrelevant, so swapping the two points gives
  // the same distance.
  const part =
    Math.sin(height / 2) ** 2 +
    Math.cos(radians(from.latitude)) * Math.cos(radians(to.latitude)) * Math.sin(width / 2) ** 2
  // Twice the arcsine is the angle between the points, and the earth's radius in miles turns it
  // into a length: one degree of latitude comes to about 69.1 miles, and equal points to 0.
  return 2 * 3958.8 * Math.asin(Math.sqrt(part))
}
