namespace Corvanta.Look.Cast;

/// <summary>Reference picture of all pet bunnies.</summary>
public static class PetBunnyPictures
{
    /// <summary>All eight bunnies: in the room, asleep, at home.</summary>
    [Picture("cast/bunnies")]
    public static void Bunnies(SKCanvas c)
    {
        Cut(c, Box(-20, -20, 1960, 1240, 0), "#F7DCC0", 0, null, 0, .4f);
        Backdrop.Sky(c, "#F4C3AC", "#FBE7C6", 330);
        string[] eyes = ["open", "happy", "open", "open", "happy", "wide", "open", "happy"];
        string[] mouth = ["smile", "open", "open", "smile", "smile", "open", "cross", "open"];
        Torn(
            c,
            Backdrop.HillShape(200, 300, 800, 280, 1400, 300, 1800, 284),
            "#A9C463",
            8,
            8,
            Leaves("#8DB554", 50, .5f)
        );
        for (int k = 0; k < 8; k++)
        {
            var p = PetBunny.Mood(k, eyes[k], mouth[k], k % 3 - 1);
            if (k == 1)
                p.Turn("armL", 130).Turn("armR", -130);
            if (k == 4)
                p.Turn("head", 8);
            if (k == 7)
                p.Turn("armR", -120);
            if (k == 5)
                p.Turn("armL", 50).Turn("armR", -50);
            PetBunny.Puppet.Draw(c, 130 + k * 237, 388, .92f, p);
        }
        Cut(c, Box(-20, 432, 1960, 420, 0), "#5FA9B0", 7, Stripes("#74B8BC", 40, 118.5f, 0, .5f));
        Torn(
            c,
            Backdrop.HillShape(200, 770, 800, 750, 1400, 774, 1800, 752),
            "#8A4F55",
            8,
            8,
            Prints.Ripples("#A96A66", 60, .7f)
        );
        for (int k = 0; k < 8; k++)
            PetBunny.Asleep(c, 130 + k * 237, 800, .86f, k);
        Cut(c, Box(-20, 858, 1960, 380, 0), "#C9B5DC", 10, Both(Stripes("#D6C6E6", 30, 79, 0, .6f)));
        Cut(c, Box(-20, 1150, 1960, 80, 0), Colour.Kraft, 10, Wood(Colour.Bark, 12, .4f));
        string[] cu =
        [
            Colour.Teal,
            Colour.Plum,
            Colour.Coral,
            Colour.Marigold,
            Colour.Moss,
            Colour.Teal,
            Colour.Coral,
            Colour.Plum,
        ];
        for (int k = 0; k < 8; k++)
            PetBunny.Home(
                c,
                130 + k * 237,
                1160,
                .74f,
                PetBunny.Mood(k, k % 3 == 1 ? "open" : "happy", k % 2 == 0 ? "open" : "smile"),
                cu[k]
            );
        LampLight(c, 1920, 1200, .3f, .14f, .8f);
    }
}
