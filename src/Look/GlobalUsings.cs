global using Corvanta.Look.Cast;
global using Corvanta.Look.Paper;
global using static Corvanta.Look.Paper.Craft;
global using SkiaSharp;
