/*
 * Keeps a row of small fish on a board, fills it as fish are eaten, and counts them aloud against
 * a wanted number. They are all made at the start with a scale of 0: Count tells how many are
 * filled, and a scale above 0 is what makes one visible and able to answer a tap. The tray waits
 * below its home until SlideIn. ComeForward, CountTo and GoBack follow one another, and GoBack
 * empties it for the next round.
 */
using Sounds = Corvanta.Games.Monsters.PollyGame.PollyAudioDB.Clips;

namespace Corvanta.Games.Monsters.PollyGame;

/// <summary>A place for each fish that was eaten. They are counted aloud in the middle of the screen.</summary>
sealed class CountTray : Component
{
    public const int Most = 12;

    const int Order = 40;
    const int OrderInFront = 120;
    /// <summary>
    /// Makes the board of 960 pixels 1200 wide. Around TrayInFront it then ends at x 1460, to the
    /// left of the parrot's Perch at 1560.
    /// </summary>
    const float Near = 1.25f;
    const float Swollen = 1.5f;

    static readonly Rgba faint = Rgba.White with { A = 0.5f };

    readonly List<SpriteRenderer> fish = [];
    readonly SpriteRenderer board = new(Ice.TrayBoard) { Order = Order };
    Vector2 home;

    /// <summary>With their sounds; one that is missing is silent.</summary>
    public IReadOnlyList<StandardCurriculumData> Numbers { get; set; } = [];

    public int Count { get; private set; }

    /// <summary>It counts along.</summary>
    public Beat ShowNext(Sprite picture)
    {
        // Read before Count goes up: with two fish on the tray, the third plays Numbers[2]. A
        // thirteenth would run past the end of the list and throw.
        Numbers.ElementAtOrDefault(Count)?.Audio.PlayCurriculum();
        var next = fish[Count++];
        (next.Sprite, next.Colour) = (picture, Rgba.White);
        return next.ScaleTo(1, 0.4f).Eased(Ease.OutBack);
    }

    /// <summary>It has been counted before.</summary>
    public void PutNext() => fish[Count++].Sized(1);

    public Beat ComeForward()
    {
        SetOrder(OrderInFront);
        this.ScaleTo(Near, 0.5f);
        return this.MoveTo(Ice.TrayInFront, 0.5f);
    }

    public Beat SlideIn() => this.MoveTo(home, 0.5f).Eased(Ease.OutBack);

    public Beat SlideOut() => this.MoveTo(home - 4 * Vector2.UnitY, 0.5f).Eased(Ease.InBack);

    /// <summary>Empty again.</summary>
    public Beat GoBack()
    {
        Count = 0;
        foreach (var each in fish)
            each.ScaleTo(0, 0.3f);
        this.ScaleTo(1, 0.5f);
        return this.MoveTo(home, 0.5f).Then(() => SetOrder(Order));
    }

    /// <summary>What is too much falls off, and what is missing shows faintly.</summary>
    public Story CountTo(int wanted)
    {
        var falling = Wait.Frame;
        // Runs to the larger of what is there and what is wanted. With 5 eaten and 3 wanted, 0 to
        // 2 are counted, and 3 and 4 fall unsaid; with 3 eaten and 5 wanted, 3 and 4 appear
        // faintly and are counted too.
        for (var i = 0; i < Math.Max(Count, Math.Min(wanted, Most)); i++)
        {
            if (i >= wanted)
            {
                Sounds.SFX_FishSlideDown.Play();
                falling = fish[i]
                    .JumpTo(fish[i].Object.Position.AsVector2() - new Vector2(0, 9), 1, 0.8f)
                    .Eased(Ease.Linear);
                yield return Wait.Seconds(0.25f);
                continue;
            }
            if (i >= Count)
                fish[i].Colour = faint;
            fish[i].ScaleTo(Swollen, 0.2f).Eased(Ease.OutBack);
            yield return (Numbers.ElementAtOrDefault(i)?.Audio).PlayInTurn();
            fish[i].ScaleTo(1, 0.2f);
        }
        yield return Wait.All(falling, Wait.Seconds(0.4f));
        // Hidden before PutInPlace brings them back up, or the fallen fish would show on the tray
        // again.
        for (var i = wanted; i < Count; i++)
            fish[i].Object.LocalScale = default;
        PutInPlace();
    }

    protected override void OnCreated()
    {
        // The tray has to stand at its place already when it is created, for this is where SlideIn
        // and GoBack take it.
        home = Object.Position.AsVector2();
        Object.Position -= 4 * Vector3.UnitY;
        Object.Add(board);
        for (var i = 0; i < Most; i++)
            fish.Add(Object.Put($"Fish {i}", new SpriteRenderer(Ice.LittleFish[0]) { Order = Order + 1 }).Sized(0));
        PutInPlace();
        Object.Add(new Tappable { Tapped = { Name } });
    }

    void PutInPlace()
    {
        foreach (var (i, each) in fish.Index())
            each.Object.LocalPosition = new Vector3(Ice.OnTray(i), 0);
    }

    // Who counts with a finger hears how far that has come.
    void Name()
    {
        Sounds.Tap.Play();
        // MinBy gives null for an empty list, so a tray without visible fish only wobbles.
        // Otherwise the nearest fish answers, however far it is from the finger.
        if (
            fish.FindAll(each => each.Object.LocalScale.X > 0)
                .MinBy(each => Vector2.Distance(each.Object.Position.AsVector2(), Input.InWorld))
            is not { } touched
        )
        {
            this.PunchTurn(1.5f, 0.5f, vibrato: 3);
            return;
        }
        touched.Punch(new Vector2(0, 0.15f), 0.5f, vibrato: 3);
        Numbers.ElementAtOrDefault(fish.IndexOf(touched))?.Audio.PlayAside();
    }

    void SetOrder(int order)
    {
        board.Order = order;
        fish.ForEach(each => each.Order = order + 1);
    }
}
