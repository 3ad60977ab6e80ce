/*
 * Plays the arrival of each bot after the first, then lets it look out until the child has found
 * it. Enter hides the bot, walks the company to its place, runs the entry that belongs to its
 * number, and goes on to LetFind, which repeats the peeping and brings help after a while. Hide
 * sets Number, on which Hideout and the entries rely, so it has to come first. Whoever stops Enter
 * midway still gets the scenery, Rurizu and the company put back by its finally block.
 */
using Corvanta.Dovodizudud.OpeningExperience.MissionArea;
using Corvanta.Look;
using Corvanta.MissionArea;

namespace Corvanta.Dovodizudud.OpeningExperience;

/// <summary>How each bot but the first gives itself away. Its place in the scenery is to the right of the middle.</summary>
public sealed class ScatterbotEntries(
    MissionAreaManager manager,
    MeadowWalk walk,
    Travellers company,
    FUEHand hand,
    OEMissionAreaBotTransitionController transition
) : Component
{
    /// <summary>
    /// Comes to 880, under the 900 that ComeOut gives a bot in the open.
    /// </summary>
    const int BehindPellix = HidingBot.InTheOpen - 20;

    // Rurizu whispers from below the screen, as near to the child as can be.
    const float BelowScreen = -8.4f;
    const float Whispering = -5.05f;

    const float BetweenLooks = 2;

    static readonly SoundTable lines = SoundTable.Named(OEDataUtility.OE_MISSIONAREA_2);
    static readonly SoundClip sneeze = SoundClip.At("Effects/dino-puff-2.ogg");
    static readonly SoundClip tiptoe = SoundClip.At("Effects/bot-tiptoe.ogg");
    static readonly SoundClip lid = SoundClip.At("Effects/lantern-shake.ogg");
    static readonly SoundClip runPast = SoundClip.At("Effects/bot-run-past.ogg");
    static readonly SoundClip rustle = SoundClip.At("Effects/paper-crumple.ogg");
    static readonly SoundClip peek = SoundClip.At("Effects/bot-peek.ogg");

    readonly SoundSource effects = new() { Group = Mixer.Effects };

    public static Asset[] Needs => [lines, sneeze, tiptoe, lid, runPast, rustle, peek];

    HidingBot Bot => transition.Figure;

    /// <summary>
    /// Asked anew at each use, so that it follows both Number and the piece as the walk moves the
    /// scenery.
    /// </summary>
    Vector2 Hideout => FirstMeadow.HideoutOf(Number, manager).GetCenter();

    int Number { get; set; }

    /// <summary>Puts a bot, counted from 0, into its hiding place, wherever that is now.</summary>
    public void Hide(int bot)
    {
        transition.SetupTransition(Number = bot);
        Bot.Object.IsOn = true;
        Bot.HideIn(FirstMeadow.HideoutOf(bot, manager));
    }

    /// <summary>On the way to its place, and there.</summary>
    public Story Enter(int bot)
    {
        // No taps during the walk. They are let in again before the entry starts, so the bot can
        // be found while its show still runs.
        InputController.DisableInput();
        Hide(bot);
        MeadowView.ShowSearch();
        yield return Wait.For(walk.GoTo(FirstMeadow.XOf(bot)));
        InputController.EnableInput();
        try
        {
            // Bots count from 0 but the entries from 1, so bot 1 plays Scatterbot2Entry. Whatever
            // is not 1 to 4 gets the sixth.
            yield return Wait.For(
                bot switch
                {
                    1 => Scatterbot2Entry(),
                    2 => Scatterbot3Entry(),
                    3 => Scatterbot4Entry(),
                    4 => Scatterbot5Entry(),
                    _ => Scatterbot6Entry(),
                }
            );
            company.Pellix.Play("point");
            // This question never answers yes, so finding the bot doesn't end the search from in
            // here; that is left to whoever runs Enter.
            yield return Wait.For(LetFind(static () => false, lines["FindIt.1"]));
        }
        finally
        {
            // A quick child finds it while the others still wonder.
            FirstMeadow.HideoutOf(bot, manager).ScaleTo(1, .3f);
            // Done after each entry, though only the fourth bot's brings Rurizu up.
            company.Rurizu.MoveYTo(BelowScreen, .4f).Eased(Ease.InBack);
            company.Play("idle");
        }
    }

    /// <summary>
    /// The bot looks out again and again, so that a small child has time to find it. Whoever doesn't, need not.
    /// </summary>
    /// <param name="help">Said after a while, with a hand that shows the place.</param>
    public Story LetFind(Func<bool> isFound, SoundEntry help)
    {
        // LookOut has no end of its own, so it runs beside the waiting and must be stopped in the
        // finally block, or the bot would go on peeping after it was found.
        var hiding = StartRoutine(LookOut());
        try
        {
            yield return Wait.For(new Waiting(() => company.IsTalking).Awhile(isFound, Show));
        }
        finally
        {
            hiding.Stop();
            hand.OrNone()?.Hide();
        }

        // Pointing and the hand come either way; only the words depend on maySpeak.
        void Show(bool maySpeak)
        {
            if (maySpeak)
                company.Say(help);
            company.Pellix.Play("point");
            hand.Tap(Bot.Touch);
        }
    }

    protected override void OnCreated() => Object.Add(effects);

    Story LookOut()
    {
        // Takes turns between two looks: 3, then 5 - 3 = 2, then 5 - 2 = 3 again.
        for (var look = 3; ; look = 5 - look)
        {
            yield return Wait.For(Bot.Peekaboo(look));
            yield return Wait.Seconds(BetweenLooks);
        }
    }

    // The bush draws a deep breath.
    Story Scatterbot2Entry()
    {
        company.LookAt(Hideout);
        // Not waited for: the bot rises a little while the bush stretches.
        Bot.Slide(.35f, .5f);
        yield return Bot.Piece.ScaleTo(new Vector2(.94f, 1.14f), .55f).Eased(Ease.InOutSine);
        effects.Play(sneeze);
        Particles.Burst(ParticleKind.Leaves with { Burst = 26, Speed = (5, 9) }, Hideout);
        // Squashed for a tenth of a second, then back to its full scale of 1.
        Bot.Piece.ScaleTo(new Vector2(1.16f, .8f), .1f).Then(Bot.Piece.ScaleTo(1, .5f).Eased(Ease.OutBack));
        // Thrown right out by the sneeze, it sinks back to .3, where Peekaboo leaves it too.
        Bot.Slide(1, .12f).Then(Bot.Slide(.3f, .5f));
        company.Play("surprise");
        yield return Wait.Seconds(.35f);
        yield return company.Say(lines["Scatterbot2Entry.1"]);
    }

    // The leaf has feet, and takes a few steps when nobody looks.
    Story Scatterbot3Entry()
    {
        // Takes the bot out of the hideout that Hide gave it, so IsInside is false from here on
        // and Peekaboo only plays its look, without sliding. The walk then leads from x 3.6 to
        // 1.9.
        Bot.HideBehindLeaf(new(3.6f, -3.7f));
        company.LookAtChild();
        effects.Play(tiptoe);
        Bot.Anims.PlayHesitentWalkFull();
        yield return Bot.MoveBy(new Vector2(-1.7f, 0), 1.1f).Eased(Ease.Linear);
        Bot.Anims.PlayIdle(2);
        company.LookAt(Bot.Object.Position.AsVector2());
        company.Robin.Play("lookright");
        var said = company.Say(lines["Scatterbot3Entry.1"]);
        yield return Wait.Seconds(.9f);
        effects.Play(tiptoe);
        Bot.Animator.Play("Wiggle");
        yield return said;
    }

    Story Scatterbot4Entry()
    {
        var rurizu = company.Rurizu;
        rurizu.Object.LocalPosition = new(-.6f, BelowScreen, 0);
        effects.Play(peek);
        yield return rurizu.MoveYTo(Whispering, .5f).Eased(Ease.OutBack);
        company.LookAt(rurizu.PlaceOf("face"));
        // Kept and waited for at the end, so that the pointing and the shaking lid fall into the
        // spoken line, and the entry lasts as long as the line does.
        var said = company.Say(lines["Scatterbot4Entry.1"]);
        yield return Wait.Seconds(.8f);
        rurizu.Play("point");
        company.LookAt(Hideout);
        effects.Play(lid);
        Bot.Shake();
        Bot.Slide(.6f, .3f);
        yield return said;
    }

    Story Scatterbot5Entry()
    {
        var heap = FirstMeadow.HideoutOf(Number, manager);
        // While it has a hideout, LateUpdate holds it there each frame, and it could not run.
        // ComeOut also sets the order to 900, so BehindPellix must be given afterwards.
        Bot.ComeOut();
        (Bot.Object.Position, Bot.Object.LocalScale, Bot.Order) = (new(-9.5f, -3.3f, 0), new(.95f), BehindPellix);
        effects.Play(runPast);
        Bot.Anims.PlayRunRight1();
        Bot.MoveXTo(heap.Object.Position.X - 1.6f, 2.1f).Eased(Ease.Linear);
        yield return Wait.Seconds(.65f);
        company.Pellix.Play("surprise");
        Particles.Burst(ParticleKind.Stars with { Burst = 8 }, company.Pellix.PlaceOf("tail"));
        var said = company.Say(lines["Scatterbot5Entry.1"]);
        // With the .65 seconds before, this makes 2.1, the length of the run, so the jump starts
        // as the bot arrives.
        yield return Wait.Seconds(1.45f);
        yield return Bot.JumpTo(heap.GetCenter(), 1.6f, .45f);
        effects.Play(rustle);
        Particles.Burst(ParticleKind.Leaves with { Burst = 30, Speed = (4, 8) }, heap.GetCenter());
        // Only after the jump, as HideIn sets it to 0, with nothing showing, and ties it to the
        // heap again.
        Bot.HideIn(heap);
        Bot.Shake();
        company.LookAt(heap.GetCenter());
        yield return said;
    }

    // Even the music holds its breath.
    Story Scatterbot6Entry()
    {
        OEMissionAreaEventManager.Events.Tell<bool>(nameof(OEMissionAreaEventManager.FadeOutBGM), true);
        try
        {
            company.Pellix.Play("stare");
            yield return company.Say(lines["Scatterbot6Entry.1"]);
            yield return Wait.Seconds(.5f);
            company.LookAt(Hideout);
            company.Pellix.Play("surprise");
            Bot.Shake(twice: true);
            Bot.Slide(.5f, .4f);
            yield return company.Say(lines["Scatterbot6Entry.2"]);
        }
        finally
        {
            // Also reached when the bot is found in mid-sentence; without it the music would stay
            // faded out.
            OEMissionAreaEventManager.Events.Tell<bool>(nameof(OEMissionAreaEventManager.FadeOutBGM), false);
        }
    }
}
