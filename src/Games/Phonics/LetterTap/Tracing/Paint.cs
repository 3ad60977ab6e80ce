namespace Corvanta.Dovodizudud.LetterTap;

/// <summary>A colour, its pot, and the brush that has been in it.</summary>
sealed record Paint(Rgba Colour, Sprite Pot, Sprite Brush);
