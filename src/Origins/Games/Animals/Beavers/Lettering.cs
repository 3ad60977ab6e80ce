namespace Corvanta.Games.Animals.Beavers;

/// <summary>Capitals or small letters: first on the gaps, then on the logs.</summary>
enum Lettering
{
    UpperToUpper = 1,
    LowerToLower,
    UpperToLower,
    LowerToUpper,

    /// <summary>The gaps are bare, and only the picture tells.</summary>
    PictureToNoWriting,
}

static class LetteringExtensions
{
    /// <summary>The one that is played. The others are still to be tried with children.</summary>
    public const Lettering Played = Lettering.UpperToUpper;

    extension(Lettering lettering)
    {
        public string OnGap(string piece) =>
            lettering switch
            {
                Lettering.UpperToUpper or Lettering.UpperToLower => piece.ToUpperInvariant(),
                Lettering.PictureToNoWriting => "",
                _ => piece,
            };

        public string OnLog(string piece) =>
            lettering is Lettering.LowerToLower or Lettering.UpperToLower ? piece : piece.ToUpperInvariant();
    }
}
