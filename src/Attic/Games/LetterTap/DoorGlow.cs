/*
 * Grows and shrinks one picture per door by its scale; hiding leaves that child in place, so the
 * next show finds it by name and uses it again.
 */
namespace Corvanta.Dovodizudud.LetterTap;

/// <summary>A golden rosette that unfolds behind a door.</summary>
static class DoorGlow
{
    const string Name = "Glow";
    const float Size = 3.4f;

    extension(Door door)
    {
        public void ShowGlow()
        {
            // A new one starts at scale 0, so that it has something to unfold from.
            var glow =
                door.Root.Child(Name)
                ?? door.Root.Put(Name, new SpriteRenderer(CommonPaper.Plate) { Colour = Colour.Marigold })
                    .Sized(0)
                    .Object;
            glow.Position = new Vector3(door.Middle, 0);
            glow.ScaleTo(Size, 0.2f);
        }

        public void HideGlow() => door.Root.Child(Name)?.ScaleTo(0, 0.2f);
    }
}
