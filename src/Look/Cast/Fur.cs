namespace Corvanta.Look.Cast;

/// <summary>What an animal looks like: coat, light and dark paper, ears, muzzle, marks, tail, print.</summary>
public sealed record Fur(
    string Coat,
    string Light,
    string Dark,
    string Ears = "round",
    string Muzzle = "small",
    string Marks = "",
    string Tail = "",
    Print? Pr = null
);
