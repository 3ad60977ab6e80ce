namespace Corvanta.Games.Party.DinoBallGame;

/// <summary>The moon has slept behind what was written on it.</summary>
static class MoonFace
{
    static readonly Sheet sheet = Puppet.NewSheet("Moon face");

    public static readonly Puppet Front = new Puppet("Moon", sheet)
        .Part("root")
        .Part("face", "root", (0, 0), 0, limit: (-26, 26))
        .Part("eyes", "face", (0, -18), 0, Faces.Pair(58, 25, 1.75f, 1.7f), Faces.Eyes, lift: 0)
        .Part("mouth", "face", (0, 34), 0, Faces.Mouth(28), Faces.Mouths, lift: 0)
        .Knowing(
            """
            idle 3s loop
              face.y       0:0 1.5:3 3:0

            wake 1.4s
              eyes         0:shut .5:wide 1.3:open
              mouth        0:sleep .5:o 1.2:smile

            marvel 1.9s
              eyes         0:wide 1.1:happy 1.8:open
              mouth        0:o 1.1:open 1.8:smile

            doze 4s loop
              face.y       0:0 2:5 4:0
              eyes         0:shut
              mouth        0:sleep

            """
        );
}
