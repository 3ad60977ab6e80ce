using Corvanta.Look.Classic.ArtStudio;
using Corvanta.Look.Widgets;
using SkiaSharp;

namespace Corvanta.ArtApp;

/// <summary>
/// A room of the studio: a picture on the left, colours beside it, tools below. Each country dresses it, and says what its
/// pictures are made of.
/// </summary>
[NeedsArtist]
public abstract partial class ArtRoom : Room
{
    const int PictureOrder = 10;
    const int TrayOrder = 20;
    const int ControlsOrder = 30;
    const float BetweenTools = 0.06f;

    static readonly Vector2 besidePicture = Screen.Spot(132, 836);

    readonly List<ToolButton> buttons = [];
    SFXHolder sounds = null!;
    MsRidav davev = null!;
    Easel easel = null!;
    FUEHand hand = null!;
    Rewards rewards = null!;
    Canvas controls = null!;
    Button done = null!;
    Button undo = null!;
    bool hasTurned;

    protected static Tool Eraser { get; } = new("Eraser", DrawModes.ERASER, ArtSigns.Eraser);

    protected override IEnumerable<Asset> Needs =>
        [
            Scenery,
            Course.Sketches.Sheet,
            Course.Sketches.Small,
            ArtSigns.Sheet,
            Widget.Kit,
            FUEHand.Template,
            .. Signature.Needs,
            .. Rewards.Needs,
            .. MsRidav.Needs,
            .. SFXHolder.Needs,
        ];

    internal override float? Rest => RestOverWork;

    protected Course Course => Course.Find(OpenedAs)!;

    protected Technique Technique { get; private set; } = null!;

    protected abstract Sheet Scenery { get; }

    protected abstract Sprite Wall { get; }

    protected abstract IReadOnlyList<Tool> Tools { get; }

    /// <summary>In pixels of the screen.</summary>
    protected virtual float PictureSide => 930;

    protected virtual Vector2 PicturePlace => Screen.Spot(770, 505);

    /// <summary>Glass pots of paint.</summary>
    protected static Tool[] Pots(Sheet sheet, params string[] colours) =>
        [
            .. colours.Select(colour => new Tool(
                colour,
                DrawModes.COLOR_PICKER,
                sheet.Add($"pot {colour}", c => StudioTools.Pot(c, 0, 56, 1.1f, colour)),
                colour
            )),
        ];

    /// <summary>On which they stand.</summary>
    protected static void DrawShelf(SKCanvas c, Tool[] pots) =>
        StudioTools.HangingShelf(c, 1558, 404, (pots.Length + 2) / 3, 196);

    /// <summary>What Davev says to a child that could go on with it.</summary>
    protected virtual string InvitationTo(Tool tool) => tool.IsColour ? "Audio_Inactive_Color" : "Audio_Inactive_Tool";

    protected abstract Technique NewTechnique(Course course, int activity, PaintLayer page, SFXHolder sounds);

    /// <summary>Colours stand beside the picture, all else below it.</summary>
    protected virtual Vector2 PlaceOf(Tool tool, int number) =>
        tool.IsColour
            ? Screen.Spot(1372 + number % 3 * 186, 350 + number / 3 * 196)
            : Screen.Spot(320 + number * 184, 1086);

    protected override void Cast()
    {
        Put("Wall", new SpriteRenderer(Wall), Screen.Spot(0, 0));
        Put("Volumes", new ChildsVolumes());
        Put("Music", NewMusic());
        sounds = Put("Sounds", new SFXHolder());
        easel = Put("Picture", new Easel(Course, Course.Activity), PicturePlace);
        easel.Group.Order = PictureOrder;
        easel.ScaleTo(PictureSide / Sketches.Side);
        Technique = easel.Object.Add(NewTechnique(Course, Course.Activity, easel.Page, sounds));
        Put("Surroundings", new Surroundings(Screen.Size, Technique.Join));
        foreach (var alike in Tools.GroupBy(tool => tool.IsColour))
        foreach (var (number, tool) in alike.Index())
            PutTool(tool, PlaceOf(tool, number));
        davev = Put("Davev", new MsRidav(besidePicture));
        rewards = Put("Rewards", new Rewards(Course, davev, sounds, buttons));
        Technique.Discovered += rewards.Count;
        Technique.Discovered += _ =>
            ColoursUsed = Math.Max(ColoursUsed, Technique.colorUsedList.Count(tool => tool.IsColour));
        hand = FUEHand.Create();
        hand.Speaks = false;
        choice = Put("Choice", new OldOrNew(Course, davev, hand));
        controls = Put("Controls", new Canvas { Camera = Camera.Main, Order = ControlsOrder });
        controls.PutRoundButton(Sign.Home, Canvas.Spot(104, 116)).Clicked.Add(BackToActivityScreen);
        controls.PutRoundButton(ArtSigns.Fresh, Canvas.Spot(104, 920), Colour.Teal, radius: 66).Clicked.Add(BeginAnew);
        undo = controls.PutRoundButton(ArtSigns.Undo, Canvas.Spot(104, 1090), Colour.Plum, CueRole.Toy, 66);
        undo.IsTyped = true;
        undo.Clicked.Add(Undo);
        done = controls.PutRoundButton(Sign.Check, Canvas.Spot(1800, 126), Colour.Moss, radius: 88);
        done.Clicked.Add(ShowSignature);
    }

    protected override Story Play()
    {
        silence = Put(
            "Silence",
            new Silence(() => (choice.IsOpen ? davev.IsPlaying : !IsFree) || hand.IsShowing || isLeaving)
            {
                IsForChoosing = true,
            }
        );
        Technique.Touched += NoteTouch;
        Technique.Missed += ShowWhere;
        Technique.NothingErased += () => davev.Say("Audio_Eraser_Clean");
        openedAt = Clock.Time;
        yield return Wait.For(Technique.LoadSavedData());
        var isFresh = PutsOldAway && Technique.HasPlacedSomethingOnCanvas;
        PutsOldAway = false;
        if (isFresh)
        {
            yield return Wait.EndOfFrame;
            yield return Wait.For(PutAway());
        }
        Technique.IsClosed = false;
        StartRoutine(PopBrushes());
        StartRoutine(Refresh());
        StartRoutine(ShowTurning());
        yield return Wait.For(Lead());
    }

    internal static SoundSource NewMusic() =>
        new(SoundTable.Named("ArtApp.SFXHolder")["AmbientMusic"].Next().Clip)
        {
            Group = Mixer.Music,
            Loops = true,
            PlaysByItself = true,
            Volume = 0.5f,
        };

    protected override void Update()
    {
        foreach (var button in buttons)
        {
            button.IsInHand = button.Tool == Technique.Tool || IsPotInHand(button.Tool);
            button.Picture = Technique.PictureOf(button.Tool);
        }
        undo.Interactable = Technique.CanUndo;
        if (Input.BackPressed)
            BackToActivityScreen();
        ShowNext();
    }

    bool IsPotInHand(Tool tool) => tool.IsColour && tool == Technique.Pot && !Technique.Tool.IsEraser;

    void PutTool(Tool tool, Vector2 place)
    {
        var button = Put(tool.Name, new SortingGroup { Order = TrayOrder }, place)
            .Object.Add(new ToolButton(tool) { Join = Technique.Join });
        button.Chosen += Choose;
        button.ChosenAgain += () => Turn(button);
        buttons.Add(button);
    }

    void Choose(Tool tool)
    {
        choice.Close();
        sounds.Play("SFX_Tap");
        Technique.ColorRidavChanged(tool);
        NoteTouch();
    }

    void Turn(ToolButton button)
    {
        // The paint in hand is tapped again, too.
        if (button.Tool != Technique.Tool || !Technique.CanTurn)
            return;
        Technique.Turn();
        hasTurned = true;
        sounds.Play("SFX_StencilJiggle");
        button.TurnTo(Technique.TurnOf(button.Tool));
    }

    void Undo()
    {
        if (!Technique.Undo())
            return;
        sounds.Play("SFX_Submenu_SlideUp");
        NoteTouch();
    }

    // All tools show themselves, one after the other.
    Story PopBrushes()
    {
        sounds.Play("SFX_OpeningToolbar");
        foreach (var button in buttons)
        {
            button.Pop();
            yield return Wait.Seconds(BetweenTools);
        }
    }
}
