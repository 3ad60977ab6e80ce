namespace Corvanta.Look.Worlds.Travel;

/// <summary>All worlds: where they lie, their colours, emblems and pins.</summary>
public static class WorldPlaces
{
    /// <summary>A world on the globe: scene, name, country, longitude, latitude, colour.</summary>
    public record Place(string Scene, string Name, string Country, float Lon, float Lat, string Col);

    /// <summary>
    /// All worlds in their official order, with their place on the globe and their colour. Country "" = reached
    /// in a special way.
    /// </summary>
    public static readonly Place[] All =
    [
        new("AustraliaReef_OX", "Reef island", "", 147, -17, "#F2B29A"),
        new("AustraliaReef", "The reef", "Australia", 145.5f, -16, "#63B5B4"),
        new("Canada", "Winter lake", "Canada", -92, 55, "#8C84C0"),
        new("BrazilAmazon", "Amazon", "Brazil", -61, -4, "#7FB069"),
        new("Zeridodoz", "Tidy island", "", -30, -40, "#C6B072"),
        new("Brazil", "Rio", "Brazil", -43.5f, -21.5f, "#F2C45A"),
        new("SouthAfrica", "Savanna", "SouthAfrica", 22, -29, "#EE9A5C"),
        new("Mexico", "Mexico", "Mexico", -101, 22, "#E0708F"),
        new("UK", "Countryside", "UK", -2.6f, 54, "#9CBC7C"),
        new("UKLondonCity", "London", "UK", -.2f, 51.6f, "#A793BE"),
        new("India", "Taj Mahal", "India", 78, 26.5f, "#EFA79C"),
        new("Underground", "Burrows", "", -150, 25, "#B57A56"),
        new("China", "Bamboo forest", "China", 104, 31, "#8FC4A4"),
        new("IndiaKerala", "Kerala", "India", 76.6f, 11.4f, "#5DBDB2"),
        new("UndergroundCave", "Crystal cave", "", -150, 25, "#7568B0"),
        new("Australia", "Outback", "Australia", 132, -25, "#D9764A"),
        new("USACanyons", "Canyon", "USA", -111, 36, "#E58B62"),
        new("USA", "New York", "USA", -75.5f, 41.5f, "#8CC9B8"),
        new("CanadaVancouver", "Vancouver", "Canada", -121, 51.5f, "#7F9BA6"),
        new("Egypt", "Pyramids", "Egypt", 31, 28.5f, "#F2C877"),
        new("MexicoMayan", "Maya city", "Mexico", -89.5f, 19.3f, "#6FA27C"),
        new("Moon", "Moon", "", 0, 0, "#4A3F74"),
        new("SouthAfricaZulu", "Zulu village", "SouthAfrica", 29.6f, -27.8f, "#83B062"),
        new("BunnyIsland", "Bunny island", "", -30, 5, "#C3B6E0"),
    ];

    /// <summary>The place of a world.</summary>
    public static Place Of(string scene) => All.First(s => s.Scene == scene);

    /// <summary>
    /// The picture that stands for a world: on pins, stamps and maps. About 150 wide at s = 1. 120 × 170.
    /// </summary>
    public static void Icon(SKCanvas c, string scene, float x, float y, float s = 1)
    {
        using var _ = c.At(x, y, s);
        switch (scene)
        {
            case "AustraliaReef":
                Zoo.Turtle(c, -16, 4, .56f);
                break;
            case "AustraliaReef_OX":
                Sands(c);
                break;
            case "Canada":
                Zoo.Head(c, 0, 4, .95f, Zoo.Beaver);
                break;
            case "BrazilAmazon":
                Zoo.Frog(c, 0, 58, 1.02f, Colour.Leaf);
                break;
            case "Zeridodoz":
                RecyclingBin(c, 0, 70, .62f, Colour.Teal, 2);
                break;
            case "Brazil":
                RioWorld.Tambourine(c, 0, 0, 60);
                break;
            case "SouthAfrica":
                Zoo.Head(c, 0, 10, .86f, Zoo.Giraffe);
                break;
            case "Mexico":
                MexicoWorld.Pinata(c, 0, 0, .42f, 0);
                break;
            case "UK":
                Zoo.Head(c, 0, 8, .86f, Zoo.Sheep);
                break;
            case "UKLondonCity":
                LondonWorld.BigClock(c, 0, 84, .21f);
                break;
            case "India":
                IndiaWorld.Taj(c, 0, 58, .155f);
                break;
            case "Underground":
                UndergroundWorld.Earthworm(c, -6, 20, .4f, "#E99A8A");
                break;
            case "China":
                Zoo.Head(c, 0, 4, .95f, Zoo.Panda);
                break;
            case "IndiaKerala":
                KeralaWorld.Houseboat(c, 0, 46, .165f);
                break;
            case "UndergroundCave":
                Zoo.Bat(c, 0, 4, .66f, "#B08AC8");
                break;
            case "Australia":
                Zoo.Head(c, 0, 34, .7f, Zoo.Roo with { Muzzle = "broad" });
                break;
            case "USACanyons":
                CanyonWorld.RaceCar(c, 0, 40, .38f, Colour.Teal);
                break;
            case "USA":
                CityWorld.Taxi(c, 0, 46, .37f);
                break;
            case "CanadaVancouver":
                VancouverWorld.Seaplane(c, 4, 14, .38f);
                break;
            case "Egypt":
                EgyptWorld.Pyramid(c, 0, 54, 150, 108, "#E9B25A");
                break;
            case "MexicoMayan":
                MayanWorld.StepPyramid(c, 0, 62, .165f);
                break;
            case "Moon":
                MoonWorld.MoonRocket(c, 0, 76, .27f);
                break;
            case "SouthAfricaZulu":
                ZuluWorld.BeehiveHut(c, 0, 52, .36f);
                break;
            default:
                Zoo.Head(c, 0, 30, .76f, Zoo.Bunny);
                break;
        }
    }

    // A beach with a palm and a starfish.
    static void Sands(SKCanvas c)
    {
        c.Cut(Oval(0, 64, 80, 24), "#F6E2AE", 5, Flecks(Colour.Kraft, 14, 3));
        Props.Palm(c, -8, 60, .31f, Colour.Leaf);
        c.Cut(Star(38, 60, 17), Colour.Coral, 3);
    }

    /// <summary>A bin with a sign. 180 × 230.</summary>
    public static void RecyclingBin(SKCanvas c, float x, float y, float s, string col, int sign)
    {
        using var _ = c.At(x, y, s);
        c.Cut(
            D("M-88 -150 Q-84 -220 0 -224 Q84 -220 88 -150Z"),
            Tone(col, .1f),
            6,
            Stripes(Tone(col, -.12f), 5, 24, 0, .4f)
        );
        Faces.Eye(c, -28, -186, 15, "open");
        Faces.Eye(c, 28, -186, 15, "open");
        c.Cut(Poly(7, -90, -150, 90, -150, 78, 0, -78, 0), col, 7, Stripes(Tone(col, -.15f), 5, 26, 0, .4f));
        c.Cut(Scallop(0, -74, 42, 3 + sign * 2, .12f), Colour.Cream, 4);
    }

    /// <summary>Marker on globe and maps. state: 0 open, 1 new (coral collar), 2 locked.</summary>
    public static void Pin(SKCanvas c, float x, float y, float r, string scene, int state = 0, float t = 0)
    {
        y -= 16 * t;
        c.Fill(Oval(x + 9, y + r * 1.3f + 16 * t, r * .5f, r * .13f), "#23163A", .4f, 5);
        c.Cut(
            D($"M{x - r * .34f} {y + r * .7f} L{x} {y + r * 1.34f} L{x + r * .34f} {y + r * .7f}Z"),
            state == 1 ? Colour.Coral : Colour.Cream,
            4
        );
        c.Cut(Scallop(x, y, r, 13, .035f), state == 1 ? Colour.Coral : Colour.Cream, 8);
        string col = Of(scene).Col;
        c.Cut(Oval(x, y, r * .84f), state == 2 ? "#A69DB0" : Tone(col, .1f), 2);
        if (state == 2)
            using (c.At(x, y, r / 66))
                Signs.Lock(c);
        else
        {
            c.Save();
            Icon(c, scene, x, y, r / 102);
            c.Restore();
        }
    }
}
