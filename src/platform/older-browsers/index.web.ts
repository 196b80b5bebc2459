// Safari has had it since 17.4, and many an iPhone stays below that.
Element.prototype.checkVisibility ??= function (this: Element) {
  return this.getClientRects().length > 0
}
