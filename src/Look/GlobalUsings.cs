global using Corvanta.Look.Cast;
global using Corvanta.Look.Paper;
global using static Corvanta.Look.Paper.Craft;
global using Corvanta.Look.Stage;
global using SkiaSharp;
