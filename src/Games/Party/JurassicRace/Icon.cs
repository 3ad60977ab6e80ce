namespace Corvanta.Dovodizudud.JurassicRace;

static class Icon
{
    [BuiltIn("Game Icons/Jurassic Race.png")]
    public static GameIcon JurassicRace { get; } =
        new(
            "Jurassic Race",
            Colour.Moss,
            "#F4EDBE",
            c =>
                Breed
                    .All[0]
                    .Puppet.Draw(c, -6, 142, .64f, Faces.Mood("happy", "open").Turn("legL", 40).Turn("legR", 40))
        );
}
