global using Corvanta.Look.Paper;
global using SkiaSharp;
