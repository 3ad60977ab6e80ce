namespace Corvanta.Look.Cast;

/// <summary>How a bird of the zoo looks: colours, beak, legs, tail.</summary>
public sealed record Plume(
    string Body,
    string Belly,
    string Wing,
    string Beak = Colour.Marigold,
    string Bill = "short",
    float Neck = 0,
    float Legs = 16,
    string Crest = "",
    float Tail = 50,
    string Leg = Colour.Marigold
);
