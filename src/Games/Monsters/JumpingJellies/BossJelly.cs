using Sounds = Corvanta.Games.Monsters.JumpingJelliesGame.JumpingJelliesAudioDB.NAME;

namespace Corvanta.Games.Monsters.JumpingJelliesGame;

/// <summary>The crowned one. Every tap makes it a little bigger, and it tells what the jellies said, in turn.</summary>
sealed class BossJelly(BossKind kind, IReadOnlyList<StandardCurriculumData> items, LetterColours colours)
    : Slime(Hops.Boss, 2.2f)
{
    const int MostTaps = 10;
    const float Size = 0.66f;
    const float Growth = 0.035f;
    const float LabelLate = 0.3f;
    const float Ricochet = 9;

    readonly TextRenderer letter = new(items[0].Text, 1.2f)
    {
        Area = BossKind.LabelRoom,
        AutoSize = (0.1f, 1.2f),
        Wraps = false,
        Colour = colours.TextNormalColor,
        Order = Usual,
    };
    int taps;

    protected override bool IsSticky => false;

    public bool IsReadyToBurst => taps >= MostTaps;

    public StandardCurriculumData Item => items[taps % items.Count];

    public void Show(Feeling now) => Paper.Sheets[2] = (kind.Faces[(int)now], 0.5f);

    /// <summary>It lands so that the house shakes.</summary>
    public Story HopIn(Vector2 place, float height)
    {
        Hold();
        yield return this.JumpTo(place, height, 1.2f).Eased(Ease.Linear);
        Release();
        Paper.Feel(new Vector2(0, 12));
    }

    /// <summary>It says what is on its belly, grows, and shows the next.</summary>
    public Story Answer()
    {
        Hold();
        Show(Feeling.Startled);
        Sounds.bossTap.Play();
        colours.Highlight(letter, isSpoken: true, seconds: 0.1f);
        var item = Item;
        taps++;
        var size = Size * (1 + Growth * taps);
        Object.ScaleTo(size * 1.14f, 0.3f).Eased(Ease.OutBack).Then(Object.ScaleTo(size, 0.35f).Eased(Ease.OutBack));
        yield return Wait.All(Wait.Seconds(item.Audio.PlayCurriculum()), Wait.Seconds(0.8f));
        colours.Highlight(letter, isSpoken: false, seconds: 0.1f);
        letter.Text = Item.Text;
        Show(Feeling.Happy);
    }

    /// <summary>Up and to the right, until the wall sends it back.</summary>
    public void FlyOff()
    {
        IsCalm = false;
        var way = new Vector2(Chance.Value, Chance.Value);
        Release(way.Length() > 0.01f ? Vector2.Normalize(way) * Ricochet : default);
        Sounds.jump.Play();
    }

    /// <summary>It has had enough, swells, and trembles.</summary>
    public Story GetReady()
    {
        Hold();
        Show(Feeling.Startled);
        (Paper.Order, letter.Order) = (InFront, InFront);
        yield return this.MoveTo(Vector2.Zero, 0.6f).Eased(Ease.InOutSine);
        Sounds.wobble.Play();
        this.Shake(0.14f, 1.3f, vibrato: 26, fades: false);
        yield return this.ScaleTo(Size * 2, 1.3f).Eased(Ease.InCubic);
    }

    protected override void OnCreated()
    {
        base.OnCreated();
        Object.LocalScale = new Vector3(Size, Size, 1);
        Paper.Sheets.AddRange([
            (kind.Belly, 0),
            (kind.Head, 0.6f),
            (kind.Faces[0], 0.5f),
            (kind.Label, LabelLate),
            (kind.Crown, 1.3f),
        ]);
        Paper.Object.Put("Letter", letter, BossKind.LabelPlace);
    }

    protected override void Update()
    {
        base.Update();
        letter.Object.LocalPosition = new Vector3(Paper.PlaceOf(BossKind.LabelPlace, LabelLate), 0);
    }
}
