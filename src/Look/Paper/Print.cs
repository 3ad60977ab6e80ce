namespace Corvanta.Look.Paper;

public delegate void Print(SKCanvas c, SKRect b);
