namespace Corvanta.Look.Cast;

/// <summary>The faces among which a child chooses, each in its round window, 2.9 units wide, the pivot in the middle.</summary>
public static class AvatarPictures
{
    const float Radius = 150;

    static readonly string blue = Mix(Colour.Lapis, Colour.Egg, .55f);

    static readonly Dictionary<Sprite, Bust> busts = [];

    public static Sheet Sheet { get; } = new("avatars") { Zoom = 1.2f };

    public static Sprite Bear { get; } = Add("bear", 9, blue);
    public static Sprite Fox { get; } = Add("fox", 8, Colour.Leaf);
    public static Sprite Frog { get; } = Add("frog", 11, Colour.Rose);
    public static Sprite Owl { get; } = Add("owl", 10, Colour.Marigold);
    public static Sprite Tiger { get; } = Add("tiger", 14, blue);
    public static Sprite Rabbit { get; } = Add("rabbit", 12, Colour.Leaf);
    public static Sprite Elephant { get; } = Add("elephant", 13, Colour.Rose);
    public static Sprite Hedgehog { get; } = Add("hedgehog", 15, Colour.Marigold);
    public static Sprite Puffs { get; } = Add("puffs", 0, blue);
    public static Sprite Glasses { get; } = Add("glasses", 2, Colour.Leaf);
    public static Sprite Headscarf { get; } = Add("headscarf", 3, Colour.Rose);
    public static Sprite Bob { get; } = Add("bob", 1, Colour.Marigold);
    public static Sprite Fringe { get; } = Add("fringe", 5, blue);
    public static Sprite Topknot { get; } = Add("topknot", 6, Colour.Leaf);
    public static Sprite Curls { get; } = Add("curls", 4, Colour.Rose);
    public static Sprite Plaits { get; } = Add("plaits", 7, Colour.Marigold);

    /// <summary>The same face out of its window.</summary>
    public static Bust BustOf(Sprite avatar) => busts[avatar];

    static Sprite Add(string name, int face, string wall)
    {
        var avatar = Sheet.Add($"{name} on {wall}", c => Folk.Avatar(c, 0, 0, Radius, face, wall));
        busts[avatar] = new Bust(name, face);
        return avatar;
    }
}
