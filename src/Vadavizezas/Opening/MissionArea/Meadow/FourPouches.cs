/*
 * Runs the choice of a pouch in three stories, meant to follow each other: PouchAppear lowers the
 * pouches, PouchIdle waits for a choice and PouchUIGive hands over the chosen one. OnCreated
 * builds the pouches beforehand, hung above and switched off. The stories share
 * currentPouchSelected, which Take alone sets, after a tap or when nobody chooses. Pouches are
 * found by the colour in their object name, so the colours in named, in MAPouchGroup and in the
 * names of the spoken lines must agree.
 */
using Corvanta.Dovodizudud.AnalyticsSystem;
using Corvanta.Dovodizudud.MissionArea.Pouch;
using Corvanta.Dovodizudud.OpeningExperience.MissionArea;
using Corvanta.Look;
using Corvanta.MissionArea.SpotTheBot;
using Sound = Corvanta.MissionArea.SpotTheBot.SpotTheBotAudioDB.NAME;

namespace Corvanta.Dovodizudud.OpeningExperience;

/// <summary>Four pouches come down on threads, and the child takes the one it likes best.</summary>
public sealed class FourPouches(Travellers company, FUEHand hand) : Component
{
    const float Size = .36f;
    const float Above = 7;
    const float ThreadLength = 12;
    const int Order = 950;

    static readonly SoundTable lines = SoundTable.Named(OEDataUtility.OE_MISSIONAREA_1);

    // In the order in which Pellix names them, and when he does.
    static readonly (string Colour, float Called)[] named =
    [
        ("pink", .05f),
        ("red", .55f),
        ("blue", 1.05f),
        ("yellow", 1.75f),
    ];

    /// <summary>
    /// In the order of MAPouchGroup.All, which is also from left to right.
    /// </summary>
    readonly List<OEInteractableObject> all = [];

    public OEInteractableObject? currentPouchSelected { get; private set; }

    /// <summary>Its name holds the colour.</summary>
    public OEInteractableObject Of(string colour) => all.Find(pouch => pouch.Object.Name.Contains(colour))!;

    public Story PouchAppear()
    {
        MeadowView.ShowAll(.8f);
        var said = company.Say(lines["PouchAppear.1"]);
        // Input is on before the first pouch falls, so one can be tapped in the air; the last wait
        // then ends without the rest of the line.
        InputController.EnableInput();
        foreach (var pouch in all)
        {
            // Pouches start .22 s apart and fall for .7 s. The last has 1.02 s from its start
            // until the timed waits are over, so it has landed by then.
            pouch.Object.IsOn = true;
            Sound.PopDown.Play();
            pouch.MoveYTo(0, .7f, local: true).Eased(Ease.OutBack).Then(() => Swing(pouch));
            yield return Wait.Seconds(.22f);
        }
        yield return Wait.Seconds(.8f);
        yield return Wait.Any(said, Wait.Until(() => currentPouchSelected != null));
    }

    /// <summary>Over when one has been tapped.</summary>
    public Story PouchIdle()
    {
        // Puts the pouches where PouchAppear would have left them, so this story can also be
        // entered without it.
        foreach (var pouch in all)
            (pouch.Object.IsOn, pouch.Object.LocalPosition) = (true, pouch.Object.LocalPosition with { Y = 0 });
        InputController.EnableInput();
        var breeze = StartRoutine(Sway());
        // The first round gives no pouch by itself: its last resort is empty, so
        // currentPouchSelected can still be null afterwards and lead to the nap.
        yield return Wait.For(LetChoose(static () => { }));
        if (currentPouchSelected == null)
        {
            // Who has gone finds all four when it is back. Only who looks on even then gets one.
            yield return Wait.For(Nap.Take());
            yield return Wait.Any(company.Say(Nap.Greeting), Wait.Until(() => currentPouchSelected != null));
            // Take is called directly, not through OnPouchTapped, so a pouch given by chance sends
            // no analytics event.
            yield return Wait.For(LetChoose(() => Take(all.Random()!)));
        }
        breeze.Stop();
        hand.Hide();
    }

    /// <summary>The chosen one hops to the child, and the others go up again.</summary>
    public Story PouchUIGive()
    {
        InputController.DisableInput();
        var chosen = currentPouchSelected!;
        // The colour "pink" leads to the line PouchUIGive_Pink.1. First throws if the name holds
        // none of the named colours.
        var colour = named.First(each => chosen.Object.Name.Contains(each.Colour)).Colour;
        company.Say(lines[$"PouchUIGive_{char.ToUpper(colour[0])}{colour[1..]}.1"]);
        company.Play("cheer");
        Sound.LockIn.Play();
        Particles.Burst(ParticleKind.Stars, chosen.Object.Position.AsVector2() + Vector2.UnitY);
        chosen.Object.Child("Threads")!.IsOn = false;
        chosen.ScaleTo(Size * 1.25f, .3f).Eased(Ease.OutBack);
        foreach (var other in all.Where(other => other != chosen))
            other.MoveYTo(Above, .6f, local: true).Eased(Ease.InBack).After(.3f);
        yield return Wait.Seconds(.5f);
        Sound.Jump.Play();
        yield return chosen.JumpTo(new Vector2(0, -3.2f), 1.6f, .6f);
        Sound.Land.Play();
        yield return chosen.PunchScale(new Vector2(.08f, -.08f), .35f);
        Sound.Jump.Play();
        // Not waited for: it grows from .45 to full size during the next jump, as both take .7 s.
        chosen.ScaleTo(1, .7f);
        yield return chosen.JumpTo(new Vector2(0, -11), 2.2f, .7f);
        all.ForEach(pouch => pouch.Object.IsOn = false);
    }

    protected override void OnCreated()
    {
        foreach (var (i, group) in MAPouchGroup.All.Index())
        {
            var pouch = group.Pouch.Copy(Object);
            pouch.Name = $"Pouch {group.Color}";
            // Centres four pouches on x = 0, 3.5 apart: -5.25, -1.75, 1.75 and 5.25.
            pouch.LocalPosition = new((i - 1.5f) * 3.5f, Above, 0);
            pouch.LocalScale = new(Size);
            pouch.Add(new SortingGroup { Order = Order });
            pouch.Add(new BoxCollider { Size = new(8.6f, 5), Offset = new(0, 2) });
            pouch.Add(new Springy());
            pouch.Need<MAPouch>().SewStars(OpeningExperienceSaveData.Bots);
            HangUp(pouch);
            all.Add(pouch.Add(new OEInteractableObject()));
            all[i].OnTapped += OnPouchTapped;
            pouch.IsOn = false;
        }
    }

    static void HangUp(StageObject pouch)
    {
        var threads = new StageObject("Threads", pouch);
        foreach (var x in new[] { -3.4f, 3.4f })
        {
            // Dividing by Size cancels the scale that the thread inherits from its pouch: 12 / .36
            // is about 33.3, and times .36 that is 12 again.
            var thread = threads.Put("Thread", new SpriteRenderer(OfferPictures.String) { Order = -9 }, new(x, 3.4f));
            (thread.Object.LocalAngle, thread.Object.LocalScale) = (90, new(ThreadLength / Size, 2, 1));
        }
    }

    static void Swing(OEInteractableObject pouch, float push = 90) => pouch.Object.Need<Springy>().Nudge(push);

    Story LetChoose(Action alone)
    {
        // A pouch tapped during PouchAppear or the greeting is already chosen, so there is nothing
        // to ask for.
        if (currentPouchSelected == null)
            company.Say(lines["PouchIdle.1"]);
        company.Pellix.Play("point");
        return new Waiting(() => company.IsTalking).For(
            () => currentPouchSelected != null,
            Patience.Untouched,
            alone,
            NameThem,
            ShowHand
        );
    }

    // The company looks at the one that swings.
    Story Sway()
    {
        for (var i = 0; ; i++)
        {
            yield return Wait.Seconds(1.1f);
            // Steps of 3 reach four pouches in turn: 0, 3, 2, 1, then 0 again. The push follows i,
            // so 0 and 2 get 150, while 3 and 1 get -150.
            var pouch = all[i * 3 % all.Count];
            Swing(pouch, i % 2 == 0 ? 150 : -150);
            company.LookAt(pouch.Object.Position.AsVector2());
        }
    }

    void OnPouchTapped(StageObject pouch)
    {
        // The first choice stands; a later tap changes nothing and is not reported.
        if (currentPouchSelected == null)
            AnalyticsManager.Instance.AnalyticsOnboardingEvent_PouchSelected(Take(pouch.Need<OEInteractableObject>()));
    }

    /// <summary>Answers its colour.</summary>
    string Take(OEInteractableObject pouch)
    {
        currentPouchSelected = pouch;
        var colour = MAPouchGroup.All.First(group => pouch.Object.Name.Contains(group.Color)).Color;
        Settings.SetText(TimelineStateMachine.PouchColor, colour);
        return colour;
    }

    void NameThem(bool speaks)
    {
        if (speaks)
            company.Say(lines["PouchIdle.2"]);
        // The delays count from this call, so the pouches swing in the same rhythm with or without
        // the spoken line.
        foreach (var (colour, called) in named)
            this.Invoke(() => CallOut(Of(colour)), called);
    }

    void ShowHand(bool speaks)
    {
        if (speaks)
            company.Say(lines["PouchIdle.3"]);
        hand.Tap(Of("blue").Object.Need<MAPouch>().BotLogo, touched: () => CallOut(Of("blue")));
    }

    static void CallOut(OEInteractableObject pouch)
    {
        Swing(pouch, 130);
        pouch.PunchScale(new Vector2(.05f), .5f, vibrato: 4);
    }
}
