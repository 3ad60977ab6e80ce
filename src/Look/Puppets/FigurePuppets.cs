namespace Corvanta.Look;

/// <summary>Brings the figures of pictures to life.</summary>
public static class FigurePuppets
{
    /// <summary>
    /// Adds the parts of a figure as they look in a pose, which had better have neither eyes nor mouth: those are added
    /// afterwards, to move. Of a pair, the left one's picture serves for both.
    /// </summary>
    public static Puppet WithPartsOf(this Puppet puppet, Figure figure, Pose pose)
    {
        foreach (var part in figure.FromTheRoot())
        {
            var twin = part.Name.EndsWith('L') ? part.Name[..^1] + 'R' : "";
            if (figure.Has(twin))
            {
                // Forearms hang on a pair themselves.
                var isOnPair = part.On!.EndsWith('L') && figure.Has(part.On[..^1] + 'R');
                puppet.Pair(
                    part.Name[..^1],
                    isOnPair ? part.On[..^1] : part.On,
                    (isOnPair ? part.X : Math.Abs(part.X), part.Y),
                    part.Z,
                    Draw,
                    rest: Math.Abs(part.Rest),
                    late: .05f,
                    twoParents: isOnPair
                );
            }
            else if (!puppet.Has(part.Name))
                puppet.Part(part.Name, part.On ?? "", (part.X, part.Y), part.Z, part.On == null ? null : Draw);

            void Draw(SKCanvas c, string look) => part.Draw(c, pose);
        }
        return puppet;
    }
}
