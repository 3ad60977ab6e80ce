namespace Corvanta.Games.Town.WordPop;

/// <summary>One of several small plates, of which one is chosen at a time. Whoever tries it hears what it does.</summary>
sealed class MenuChoice(Sprite sign, Func<bool> isChosen, Action choose) : Component, IPressed
{
    readonly SpriteRenderer ring = new(MenuScenery.Ring);

    public void OnPressed(Pointer pointer)
    {
        choose();
        Object.Need<SoundSource>().Play(MenuScenery.Sounds["Switched"]);
        this.PunchScale(0.1f, 0.4f, vibrato: 4);
    }

    protected override void OnCreated()
    {
        Object.Add(new SoundSource { Group = Mixer.Effects });
        Object.Put("Ring", ring);
        Object.Put("Sign", new SpriteRenderer(sign) { Order = 1 });
        Object.Add(new CircleCollider(0.62f));
        Object.Add(Cue.Tap(CueRole.Toy));
    }

    protected override void Update() => ring.Enabled = isChosen();
}
