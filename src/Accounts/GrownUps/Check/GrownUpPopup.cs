using Corvanta.AnalyticsSystem.Zadarid;

namespace Corvanta.Accounts;

/// <summary>
/// The door before all that is for grown-ups. Its key turns only once the sum is right, and must then be held.
/// <see cref="ProfileHandlingBackendMethods.GrwonUpVerificationState"/> opens it.
/// </summary>
public sealed class GrownUpPopup : Component, IGrownUpPopupView
{
    const int Order = 500;
    const int Tries = 3;

    static readonly SoundTable words = SoundTable.Named(nameof(GrownUpPopup));
    static readonly SoundClip unlocked = SoundClip.At("Effects/lock-open.ogg");
    static readonly SoundClip locked = SoundClip.At("Effects/locked.ogg");
    static readonly SoundClip giggle = SoundClip.At("Effects/bot-giggle-2.ogg");

    readonly SoundSource voice = new();
    readonly SoundSource effects = new() { Group = Mixer.Effects };
    readonly Flat flat;
    readonly SumBoard sum;
    readonly Image door;
    readonly TextRenderer instruction;
    readonly GrownUpPressHandler key;
    readonly Actor robin;
    readonly Button house;
    int failures;

    GrownUpPopup(StageObject holder)
    {
        flat = Flat.On(holder, Order);
        var (page, sill) = (flat.Page, StageDoorScenery.Sill);
        page.PutScenery(StageDoorScenery.Wall);
        var hinge = page.Object.Put("Hinge", new Panel(), Canvas.Spot(sill.X - StageDoorScenery.DoorWidth / 2, sill.Y));
        door = hinge.Object.Put("Door", new Image(StageDoorScenery.Door), new(StageDoorScenery.DoorWidth / 2, 0));
        door.Object.Add(new Poke(Rattle));
        var question = Question;
        var heading = door.PutText(question ?? words["heading"].Text, new(450, 84), new(0, 290), letters: 58);
        (heading.Wraps, heading.HasEllipsis) = (false, true);
        instruction = door.PutText(
            words[question == null ? "sum first" : "sum each time"].Text,
            new(450, 190),
            new(0, 152),
            letters: 42
        );
        instruction.Face = Typeface.Regular;
        key = GrownUpPressHandler.Put(door, new(0, 600), passed: OpenDoor, refused: Rattle);
        sum = new SumBoard(page, Canvas.Spot(StageDoorScenery.Board.X, StageDoorScenery.Board.Y), Judge);
        PutBots(page);
        robin = page.PutActor(Robin.Front, Canvas.Spot(1730, 1130));
        (robin.FacesLeft, robin.Voice) = (true, holder.Add(voice));
        house = page.PutRoundButton(Sign.Home, Canvas.Spot(108, 112), role: CueRole.Wanted, radius: 78);
        (house.TakesEscape, house.Interactable) = (true, false);
        house.Clicked.Add(GiveUp);
        holder.Add(effects);
    }

    [BuiltIn("GrownUpVerificationPopup")]
    public static Template Template { get; } =
        new(
            "GrownUpVerificationPopup",
            made => made.Add(new GrownUpPopup(made)),
            [
                StageDoorScenery.Sheet,
                Robin.Front,
                Bots.Front,
                Widget.Kit,
                GrownUpPressHandler.Sounds,
                unlocked,
                locked,
                giggle,
            ]
        );

    static bool IsForDeleting => Constants.GROWN_UP_VERIFICATION_STATE == (int)GrownUpState.DeleteProfile;

    static ChildProfileData? ChildToDelete =>
        Household.Children.Find(child => child.profID == Constants.USER_CHILD_PROFILE_SELECTED_FOR_EDIT_DELETE);

    // Whoever has just answered a sum reads why there is another one.
    static string? Question =>
        (GrownUpState)Constants.GROWN_UP_VERIFICATION_STATE switch
        {
            GrownUpState.DeleteProfile when ChildToDelete is { } child => string.Format(
                words["heading, DeleteProfile"].Text,
                child.name
            ),
            GrownUpState.RateUsView => words["heading, RateUsView"].Text,
            _ => Find.First<GrownUpErrand>()?.Question,
        };

    public void Close()
    {
        StopAllRoutines();
        voice.Stop();
        key.Enabled = false;
        flat.Leave(key.GROWN_UP_VERIFIED ? SlidingPage.Left : null);
    }

    protected override void OnFirstFrame()
    {
        sum.Ask();
        AnalyticsSystemManager.LogAnalyticsPropertiesPlatform?.Invoke("grownupverificationpopup_opened");
        StartRoutine(ShowTheWayHome());
    }

    // Whoever types on after a tap beside the sum means the sum.
    protected override void Update()
    {
        if (flat.Page.IsIn && Control.Focused == null)
            sum.Listen();
    }

    static void GiveUp() => BackendHandler.instance.profileHandler.GrownUpCancelClicked();

    Story ShowTheWayHome()
    {
        // A second tap on the button that has led here would lead back.
        yield return Wait.Seconds(1);
        yield return Wait.While(() => Input.IsPressed);
        house.Interactable = true;
        house.Object.Add(Cue.Hint());
        var silence = Object.Add(new Silence());
        while (true)
        {
            silence.Note();
            if (silence.MaySpeak)
                Speak();
            yield return house.ScaleTo(1.15f, .45f).Eased(Ease.InOutSine).Times(6).ThereAndBack();
            yield return Wait.Seconds(25);
        }
    }

    void Speak()
    {
        robin.Play("point");
        if (!voice.IsPlaying)
            voice.Play(SoundTable.Named("SpokenScreens")[Template.Name]);
    }

    void Judge(bool isRight)
    {
        effects.Play(isRight ? unlocked : locked);
        if (isRight)
        {
            StopAllRoutines();
            instruction.Text = words[IsForDeleting ? "text, DeleteProfile" : "text"].Text;
            key.Unlock();
        }
        else if (++failures < Tries)
        {
            instruction.Text = words["sum again"].Text;
            sum.Ask();
        }
        else
            GiveUp();
        instruction.PunchScale(.08f, .4f, vibrato: 4);
    }

    void Rattle()
    {
        if (key.IsUnlocked)
            return;
        effects.Play(locked);
        Tweens.Of(door.Object).Complete();
        door.Punch(new(7, 0), .3f);
        Speak();
    }

    void OpenDoor()
    {
        flat.IsBlocked = true;
        door.Object.Parent!.ScaleXTo(.14f, .6f).Eased(Ease.InOutSine);
        robin.Play(IsForDeleting ? "wave" : "cheer");
    }

    // They have tried to reach the key in their own way.
    void PutBots(SlidingPage page)
    {
        var tower = page.Object.Put("Tower", new Springy(), Canvas.Spot(866, 1130));
        Actor[] bots = [PutBot("leaf", 0, 1.16f), PutBot("coral", 184, 1.02f), PutBot("marigold", 344, .9f)];
        tower
            .Put("Reach", new Panel(200, 520), new Image { Colour = default }, new(0, 260))
            .Object.Add(new Poke(Wobble));

        Actor PutBot(string colour, float y, float size)
        {
            var bot = tower.PutActor(Bots.Front, new(0, y), size).Wear(colour);
            (bot.HasShadow, bot.Gaze) = (y == 0, new(.9f, .4f));
            return bot;
        }

        void Wobble()
        {
            tower.Nudge(70);
            effects.Play(giggle);
            bots[^1].Play("surprise");
        }
    }
}
