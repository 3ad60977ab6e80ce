/*
 * Puts a form, a scrolling list, paging buttons and a closing notice on one stage, so that the
 * widgets can be tried together. Cast builds them and fills the fields that Play and the handlers
 * use later. Play then waits for Done, checks the e-mail and shows the notice, again and again
 * until the scene is left. The list and the paging buttons work beside that loop, and they share
 * the big word, whose text is also the record of which animal is current.
 */
using Corvanta.Look;
using Corvanta.Look.Paper;
using Corvanta.Look.Widgets;
using SkiaSharp;
using static Corvanta.Look.Paper.Craft;

namespace Corvanta.Tools;

/// <summary>Every widget at work on a cutting mat: a form, a list that scrolls, pages, and a notice at the end.</summary>
[Scene("Controls")]
public sealed class ControlsShow : Storyboard
{
    static readonly Sheet sheet = new("controls-show");
    static readonly Sprite mat = sheet.Add("mat", DrawMat, area: Sheet.WholeScreen);
    static readonly string[] ages = ["2 years", "3 years", "4 years", "5 years", "6 years", "7 years"];
    static readonly string[] animals = ["cat", "dog", "duck", "fish", "cow", "pig", "frog", "hen"];
    /// <summary>
    /// Built from animals, so it must stay below it: static fields are set in written order.
    /// PutList pairs the two by position.
    /// </summary>
    static readonly PictureFile[] stickers =
    [
        .. animals.Select(word => new PictureFile($"CurriculumImages/Flashcards/{word}.webp")),
    ];

    Canvas canvas = null!;
    FormField name = null!;
    FormField email = null!;
    Button done = null!;
    TextRenderer word = null!;

    protected override IEnumerable<Asset> Needs => [sheet, Widget.Kit, .. stickers];

    protected override void Cast()
    {
        Put("Mat", new SpriteRenderer(mat), Screen.Spot(0, 0));
        canvas = Put("Controls", new Canvas());
        // The form comes before the buttons, because PutButtons listens to the name field that
        // PutForm creates.
        PutForm();
        PutList();
        PutButtons();
    }

    protected override Story Play()
    {
        while (true)
        {
            yield return done.Click();
            if (!email.Input.Text.Contains('.'))
            {
                email.Message = "This address has no ending yet.";
                email.Input.Focus();
                continue;
            }
            var text = "Everything is filled in. You can change it later in the grown-ups' area.";
            var card = NoticeCard.Show($"Hello, {name.Input.Text}!", text, "Let's go", "Not yet");
            yield return card.Answer;
            // With any other answer the form stays as it is and Done can be pressed again.
            if (card.IsConfirmed == true)
                Object.Add(Cue.End());
        }
    }

    void PutForm()
    {
        name = canvas.PutField("Child's name", Canvas.Spot(425, 210), 610, "Mila", pretended: "Zoë");
        canvas.PutDropDown("Age", ages, Canvas.Spot(970, 210), 380, "Choose", pretended: 3);
        email = canvas.PutField(
            "E-mail",
            Canvas.Spot(425, 404),
            610,
            "name@example.org",
            pretended: "berg@example.org"
        );
        canvas.PutField("Password", Canvas.Spot(970, 404), 380, pretended: "paper-kite").Input.IsSecret = true;
        canvas
            .PutSlider("Play time each day", Canvas.Spot(640, 640), 1040, 15, 60, 15, time => $"{time} minutes")
            .Value = 30;
        canvas.PutField("Anything else?", Canvas.Spot(425, 940), 610, "It takes several lines.", lines: 4);
        var music = canvas.PutSwitch("Music", Canvas.Spot(975, 820), 370, isOn: true);
        var loudness = canvas.PutSlider("Loudness", Canvas.Spot(975, 1030), 380, words: share => $"{share:P0}");
        loudness.Value = .7f;
        // This runs on changes alone, so the starting states have to agree: music on, loudness
        // enabled. Starting with the music off would also need the slider disabled here.
        music.Changed += isOn => loudness.Interactable = isOn;
    }

    void PutList()
    {
        var list = canvas.Put("Animals", new Panel(520, 400), new ScrollView(), Canvas.Spot(1560, 290));
        // The content grows with its rows: eight of 116, seven gaps of 20 and a padding of 30 at
        // both ends make 1128, well over the 400 of the window, so it scrolls.
        list.Content.Object.Add(new Column(20) { Hugs = true, Padding = new Borders(30) });
        foreach (var (animal, sticker) in animals.Zip(stickers))
        {
            var row = list.Content.Object.Put(animal, new Panel(460, 116));
            row.Put("Sticker", new Panel(116, 116) { Anchor = Anchor.Left }, new Image(sticker) { KeepsShape = true });
            row.PutTextButton(animal, new Vector2(70, 0), Colour.Moss, CueRole.Toy, width: 300)
                .Clicked.Add(() => Spell(animal));
        }
        word = Put("Word", new TextRenderer("fish", 1.5f) { OutlineWidth = .06f, Lift = .05f }, Screen.Spot(1560, 630));
        word.OutlineColour = Colour.Cream;
        word.Tint(0, 1, Colour.Coral);
    }

    void PutButtons()
    {
        canvas.PutRoundButton(Sign.Back, Canvas.Spot(1370, 840), Colour.Plum).Clicked.Add(() => Turn(-1));
        canvas.PutRoundButton(Sign.Speaker, Canvas.Spot(1560, 840), Colour.Moss).Interactable = false;
        canvas.PutRoundButton(Sign.Next, Canvas.Spot(1750, 840), Colour.Teal, CueRole.Toy).Clicked.Add(() => Turn(1));
        done = canvas.PutTextButton(
            "Done",
            Canvas.Spot(1560, 1050),
            role: CueRole.GrownUp,
            sign: Sign.Check,
            width: 420
        );
        // The name field starts empty, so Done starts disabled; from then on each change of the
        // name decides. Emptying the name disables it again.
        done.Interactable = false;
        name.Input.Changed += text => done.Interactable = text != "";
    }

    /// <summary>
    /// Adding the length before the remainder keeps a step back from going below zero. From "cat",
    /// -1 gives (0 - 1 + 8) % 8 = 7, "hen"; from "fish", +1 gives 12 % 8 = 4, "cow".
    /// </summary>
    void Turn(int by) => Spell(animals[(Array.IndexOf(animals, word.Text) + by + animals.Length) % animals.Length]);

    void Spell(string animal)
    {
        word.Text = animal;
        word.Tint(0, 1, Colour.Coral);
        // Shrinking it first gives each word the same start, even when the last one is still
        // growing.
        word.Object.LocalScale = new Vector3(.4f);
        word.ScaleTo(1, .4f).Eased(Ease.OutBack);
    }

    /// <summary>
    /// Later cuts lie on earlier ones, from the table up to the papers. The numbers follow the
    /// layout: the hole spans 1300 to 1820 and 90 to 490, which is exactly the 520 by 400 list
    /// centred on (1560, 290). Move the list and both of the last two boxes must move with it.
    /// </summary>
    static void DrawMat(SKCanvas c)
    {
        c.Cut(Box(-20, -20, Screen.Width + 40, Screen.Height + 40, 0), Colour.Kraft, 0, Wood(Colour.Bark, 20, .4f));
        c.Cut(Box(24, 24, Screen.Width - 48, Screen.Height - 48, 26), Colour.Pine, 12, Check(Colour.Egg, 50, .05f));
        c.Cut(Box(64, 64, 1152, 1072, 22), Colour.Cream, 9);
        c.Cut(Box(1284, 74, 552, 432, 22), Colour.Kraft, 9);
        c.Hole(Box(1300, 90, 520, 400, 8), Colour.Sand);
    }
}
