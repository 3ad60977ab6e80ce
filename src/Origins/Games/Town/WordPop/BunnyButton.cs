namespace Corvanta.Games.Town.WordPop;

/// <summary>One bunny, or two: as many children will play. It begins the game.</summary>
sealed class BunnyButton(int players, Action start) : Component, IPressed
{
    readonly SpriteRenderer card = new(MenuScenery.Card);
    readonly List<Actor> bunnies = [];

    public bool IsChosen { get; private set; }

    public void OnPressed(Pointer pointer)
    {
        this.PunchScale(0.06f, 0.4f, vibrato: 4);
        Choose();
    }

    public void Choose()
    {
        if (IsChosen)
            return;
        IsChosen = true;
        GameConstantsRevoVer.NO_OF_PLAYER = players;
        Object.Need<SoundSource>().Play(MenuScenery.Sounds["Chosen"]);
        bunnies.ForEach(bunny => bunny.Play("cheer"));
        start();
    }

    protected override void OnCreated()
    {
        Object.Add(new SoundSource { Group = Mixer.Effects });
        Object.Put("Card", card);
        foreach (var side in players == 1 ? (int[])[0] : [0, 1])
        {
            var bunny = new Actor(PopPuppets.Bunnies[side]) { Order = 2 + side };
            var place = new Vector2(players == 1 ? 0 : 1.05f * (2 * side - 1), -1.5f);
            bunnies.Add(Object.Put("Bunny", bunny, place).Sized(1.02f).Wear("space"));
        }
        Object.Add(new BoxCollider(4.4f, 4.6f));
        Object.Add(Cue.Tap().While(() => !IsChosen));
    }
}
