/*
 * Plays what happens underground. Read sends the star down, lays out the card and has it swept;
 * HangUp then has that card dragged to the horn and hung in the gallery, so it needs the card that
 * Read left in the field. ComeUp returns to the garden. LightUp is the finish: it goes down once
 * more, waits for the button and hands over to Celebrate. Stories wait for one another through
 * yield return; a tween or story called without it runs alongside.
 */
using Corvanta.Zadarid.Platform.OX;
using Sounds = Corvanta.Games.Words.BunnyGarden.OriginAudioDataDaderIravi;

namespace Corvanta.Games.Words.BunnyGarden;

// Below: the word is read, and hung up.
public sealed partial class GameDaderIravi
{
    const float SecondsDown = 1.1f;
    const float CardSize = 0.88f;

    /// <summary>
    /// Read takes one by the card's number, so that number must lie between 0 and 5.
    /// </summary>
    static readonly Sounds[] comments =
    [
        Sounds.Card1,
        Sounds.Card2,
        Sounds.Card3,
        Sounds.Card4,
        Sounds.Card5,
        Sounds.Card6,
    ];

    static float Storey => Screen.Height / Screen.PixelsPerUnit;

    FlashCard card = null!;
    /// <summary>
    /// 0 until LightUp, 1 once it has asked, 2 after the one reminder from ShowTask, which from
    /// then on returns null.
    /// </summary>
    int timesAskedForButton;

    Story Read(Item word, int number)
    {
        gallery.Await(number);
        yield return Wait.For(Shoot());
        card = burrow.Put("Card", new FlashCard(word), BurrowScenery.Middle).Sized(0.05f);
        // The card is only 0.05 large at this moment, so its full size is set apart from the tween
        // that grows it.
        card.OriginalSize = new Vector3(CardSize, CardSize, 1);
        Sounds.Unfolds.Play();
        Particles.Burst(ParticleKind.Dust with { Burst = 14 }, BurrowScenery.Middle);
        card.ScaleTo(CardSize, 0.5f).Eased(Ease.OutBack);
        mrsWarren.Play("pop");
        mrWarren.Play("pop");
        yield return Say(comments[number]);

        yield return Wait.For(Sweep(isNew: number == 0));
        Sounds.Read.Play();
        mrsWarren.Play("cheer");
        mrWarren.Play("cheer");
        yield return card.ReadWhole();
    }

    /// <summary>The star flies out of its hand and down into the earth, and the view follows it.</summary>
    Story Shoot()
    {
        var paw = bunny.Bounds.Centre + new Vector2(-1, 0.6f);
        var star = Put("Star", new SpriteRenderer(BurrowScenery.Spark) { Order = 200 }, paw).Sized(0.3f);
        star.Object.Add(new Trail(0.5f, seconds: 0.5f) { Colour = Colour.Marigold, Order = 199 });
        Sounds.Zaps.Play();
        bunny.Play("zap");
        star.ScaleTo(1.5f, 0.4f);
        star.TurnBy(900, 2);
        yield return star.MoveAlong([new Vector2(1, 3.6f), new(-1.5f, 2.4f), new(0, -1.5f)], 0.9f);
        // Not waited for, so that the view sinks while the star falls.
        GoDown();
        yield return star.MoveTo(BurrowScenery.Middle, SecondsDown).Eased(Ease.InOutSine);
        Sounds.Lands.Play();
        star.Object.Destroy();
    }

    // One sound after the other, however fast the finger was.
    Story Sweep(bool isNew)
    {
        var track = card.Object.Put(
            "Track",
            new SpriteRenderer(BurrowScenery.Track) { Order = 2 },
            BurrowScenery.UnderCard
        );
        var end = track.Object.Put("End", new BoxCollider { Size = new(0.8f) }, new(ReadingSlider.Reach, 0)).Object;
        var slider = track.Object.Put("Slider", new ReadingSlider(end), new Vector2(-ReadingSlider.Reach, 0));
        // A finger that slides along the word moves the slider too, not only one that pulls the
        // handle.
        card.Swept = slider.Follow;
        track.Sized(0.01f).ScaleTo(1, 0.3f).Eased(Ease.OutBack);
        Guide.Phase = Moment.Paint;
        if (isNew)
            Guide.Say(Moment.Paint);
        // Runs beside the sweep. A quick finger can reach the end while pieces are still unread,
        // hence the second wait below, before the track goes.
        var reading = StartRoutine(ReadAlong(slider));
        yield return Offer(Wait.Until(() => slider.IsAtEnd), Show);
        yield return reading;
        card.Swept = null;
        track.ScaleTo(0, 0.25f).Eased(Ease.InBack).Then(track.Object.Destroy);

        Beat Show() => Hand.Drag(slider, end.Position.AsVector2());
    }

    Story ReadAlong(ReadingSlider slider)
    {
        foreach (var (piece, place) in card.Ends.Index())
        {
            // It is heard as the finger reaches its middle.
            var before = piece == 0 ? -ReadingSlider.Reach : card.Ends[piece - 1];
            // With ends at -0.4 and 0.6, the second piece sounds once Way is past 0.1. When the
            // slider is at the end, the condition holds for all pieces that are left, and they
            // follow one by one.
            yield return Wait.Until(() => slider.IsAtEnd || slider.Way > (before + place) / 2);
            mrsWarren.Play("talk");
            yield return card.Read(piece);
        }
    }

    Story HangUp(int number)
    {
        Sounds.Horn.Play();
        horn.PunchScale(0.08f, 0.8f, vibrato: 4);
        yield return Wait.For(BringToHorn(isNew: number == 0));
        Sounds.Slurps.Play();
        yield return Wait.All(
            card.MoveTo(BurrowScenery.Mouth, 0.4f).Eased(Ease.InCubic),
            card.ScaleTo(0.05f, 0.4f).Eased(Ease.InCubic)
        );
        // Only the stage object goes; the word is still read from the card below.
        card.Object.Destroy();
        yield return horn.PunchScale(new Vector2(0.14f, -0.1f), 0.5f, vibrato: 4);
        yield return Wait.For(gallery.HangUp(number));
        yield return Wait.All(card.Word.Audio.PlayInTurn(), Rumble());
    }

    // The whole burrow is glad.
    Tween Rumble() => view.Quake(0.07f, 0.4f, vibrato: 24);

    Story BringToHorn(bool isNew)
    {
        var mouth = horn.Object.Put("Mouth", new DraggableSlot()).With(new BoxCollider { Size = new(4.2f, 7) });
        var deed = card.DropOn(mouth);
        yield return Wait.For(Lead(Sounds.ToTheHorn, isNew, deed, () => Hand.Drag(card, BurrowScenery.Mouth)));
        mouth.Object.Destroy();
    }

    /// <summary>Pellix tells what to do the first time, and once more to a child that waits.</summary>
    Story Lead(Sounds words, bool isNew, Beat deed, Func<Beat> show)
    {
        Guide.IsHeldBack = true;
        var told = 0;
        if (isNew)
            Say(words);
        yield return Offer(deed, Show);
        Guide.IsHeldBack = false;

        Beat Show()
        {
            // Counts the hints. If the words were said at the start, the first hint only shows and
            // the second also speaks; otherwise the first speaks. Later ones only show.
            if (told++ == (isNew ? 1 : 0))
                Say(words);
            return show();
        }
    }

    /// <summary>Back to the garden, from which the super bunny flies off.</summary>
    Story ComeUp()
    {
        mrsWarren.Play("drop");
        mrWarren.Play("drop");
        yield return GoUp();
        Sounds.Flies.Play();
        var flyer = bunny;
        flyer.Play("cheer");
        // The flight takes 1.2 seconds and the story waits for just 0.7, so the flyer is destroyed
        // by its own tween after the story has ended.
        flyer.MoveTo(Screen.Spot(300, -700), 1.2f).Eased(Ease.InBack).Then(flyer.Object.Destroy);
        Sounds.Feast.Stop();
        Sounds.Sowing.Play();
        UpdateFueStatus();
        yield return Wait.Seconds(0.7f);
    }

    protected override Beat? ShowTask() => timesAskedForButton == 1 ? AskForButton() : null;

    Beat AskForButton()
    {
        timesAskedForButton++;
        return Say(Sounds.BigButton);
    }

    /// <summary>All lamps burn. One tap, and every bunny that was fed comes hopping.</summary>
    Story LightUp()
    {
        // Waited for here, unlike in Shoot: the button should be in view before the child is asked
        // to tap it.
        yield return GoDown();
        mrsWarren.Play("pop");
        mrWarren.Play("pop");
        power.Sprite = BurrowScenery.Power;
        var button = power.Object.Add(new Toy(() => Sounds.Lights.Play()));
        Sounds.Calls.Play();
        power.PunchScale(0.2f, 0.8f, vibrato: 4);
        // Stays held back until Celebrate lets go, after its two rounds.
        Guide.IsHeldBack = true;
        AskForButton();
        yield return LeaveToChild(button.Tap(), () => Hand.Tap(button));
        Sounds.Flash.Play();
        Rumble();
        mrsWarren.Play("cheer");
        mrWarren.Play("cheer");
        yield return Wait.For(gallery.Flash());

        yield return GoUp();
        yield return Wait.For(Celebrate());
    }
}
