using System.Text;
using Corvanta.ArtApp;
using Corvanta.Look.Widgets;

namespace Corvanta.Origins.Tests.ArtStudio;

public sealed class PaintingTests : IDisposable
{
    readonly GameRehearsal game = GameRehearsal.WithFamily(4, 5);

    static Technique Technique => Find.First<Technique>()!;

    public void Dispose() => game.Dispose();

    [Fact]
    public void A_picture_waits_as_it_was_left_and_one_step_leads_back()
    {
        // One of each kind.
        foreach (var room in new[] { "AUS_Dot", "UK_Found", "India_Mandala", "Mexico_Skull", "SA_Dolls", "UND_Mud" })
        {
            Enter(room);
            var left = PaintOn();

            Enter(room);
            Assert.True(AreAlike(left, Paint()), $"{room}: it was left otherwise.");
            PaintOn();
            Assert.True(Technique.Undo());
            Assert.True(AreAlike(left, Paint()), $"{room}: one step back leads elsewhere.");
        }
    }

    [Fact]
    public void An_eraser_on_an_empty_picture_makes_way_and_what_is_taken_back_leaves_an_empty_one_that_is_not_kept()
    {
        foreach (
            var room in new[] { "AUS_Dot", "India_Mandala", "Mexico_Skull", "SA_Dolls", "UND_Mud", "USA_Graffiti" }
        )
        {
            Enter(room);
            game.Show.Play(4);
            Technique.Take(Technique.Tools.Single(tool => tool.IsEraser));
            var finger = new Finger(game.Show);
            for (var stroke = 0; stroke < 2; stroke++)
            {
                finger.Press(On(Technique.Example[0]));
                foreach (var place in Technique.Example.ToArray())
                    finger.MoveTo(On(place), 2);
                finger.Release();
                game.Show.Play(1);
            }
            Assert.True(Technique.HasPlacedSomethingOnCanvas, $"{room}: nothing was painted.");

            for (var steps = 0; Technique.CanUndo; steps++)
                Assert.InRange(Technique.Undo() ? steps : -1, 0, 4);
            game.Show.Play(1);
            Assert.False(Technique.HasPlacedSomethingOnCanvas, $"{room}: something is left.");
            Assert.False(
                Portfolio.Current.Has(ArtFiles.Unfinished(Technique.Course, Technique.Activity, ArtFiles.Seen)),
                $"{room}: it was kept."
            );
        }
    }

    [Theory]
    [InlineData("AUS_Dot", 2, "lizard")]
    [InlineData("Canada_Tissue", 4, "whale")]
    public void She_speaks_of_the_picture_that_hangs_there(string room, int activity, string words)
    {
        Course.Activity = activity;
        Enter(room);
        Assert.Equal(activity, Technique.Activity);
        Assert.Contains(
            Find.All<SpriteRenderer>(),
            paper => paper.Sprite == Technique.Course.Sketches.Ground(activity)
        );

        game.Show.PlayUntil(() => Davevs.Any(text => text.Contains(words)), atMost: 60);
        Assert.DoesNotContain(Davevs, text => Intros.Any(intro => text.EndsWith(intro) && !intro.Contains(words)));
    }

    [Theory]
    [InlineData("AUS_Dot")]
    [InlineData("China_Umbrella")]
    [InlineData("India_Mandala")]
    [InlineData("Mexico_Skull")]
    [InlineData("UND_Mud")]
    [InlineData("USA_Graffiti")]
    public void What_is_painted_has_the_colour_of_the_pot_that_was_tapped(string room)
    {
        Enter(room);
        game.Show.Play(4);
        var pots = Find.All<ToolButton>().FindAll(button => button.Tool.IsColour);
        foreach (var pot in pots.Where((_, i) => i % 3 == 1))
        {
            new Finger(game.Show).Tap(pot);
            var before = Paint();
            var finger = new Finger(game.Show);
            finger.Press(On(Technique.Example[0]));
            foreach (var place in Technique.Example.ToArray())
                finger.MoveTo(On(place), 2);
            finger.Release();
            var after = Paint();

            var fresh = Enumerable
                .Range(0, after.Length / 4)
                .Where(i => after[4 * i + 3] > 200 && !after.AsSpan(4 * i, 4).SequenceEqual(before.AsSpan(4 * i, 4)))
                .ToList();
            var colour = new Vector3(Mean(0), Mean(1), Mean(2));
            Assert.Equal(
                pot.Tool.Colour,
                pots.MinBy(each => Vector3.Distance(colour, ColourOf(each.Tool.Picture)))!.Tool.Colour
            );

            float Mean(int channel) => (float)fresh.Average(i => after[4 * i + channel]);
        }

        // As the pot looks: "pot #F3B03E".
        static Vector3 ColourOf(Sprite pot)
        {
            var paint = SkiaSharp.SKColor.Parse(pot.Name.Split(' ')[^1]);
            return new(paint.Red, paint.Green, paint.Blue);
        }
    }

    static IEnumerable<string> Intros => SoundTable.Named("ArtApp.Intros").Entries.Select(entry => entry.Text);

    IEnumerable<string> Davevs => game.Show.Lines.Select(line => line.Text).Where(text => text.Contains("Davev: "));

    [Fact]
    public void Every_piece_of_a_pattern_has_the_colour_that_was_poured_into_it()
    {
        foreach (var picture in Enumerable.Range(1, Sketches.Count).Select(PowderSketches.Regions))
        foreach (var region in picture)
        foreach (var piece in region.Pieces)
        {
            using var drawing = Texture.Drawn(
                Sketches.Side,
                Sketches.Side,
                canvas =>
                {
                    canvas.Translate(Sketches.Side / 2f, Sketches.Side / 2f);
                    Pigment.Powder.Fill(canvas, piece, "#F3B03E");
                },
                "piece"
            );
            var area = piece.Bounds;
            var spots =
                from i in Enumerable.Range(1, 15)
                from j in Enumerable.Range(1, 15)
                let spot = new Vector2(area.Left + area.Width * i / 16, area.Top + area.Height * j / 16)
                where piece.Contains(spot.X, spot.Y)
                select drawing[Sketches.Side / 2 + (int)spot.X, Sketches.Side / 2 - 1 - (int)spot.Y].R;
            Assert.True(spots.Average() > 0.75f, $"{region.Name} is dark: {spots.Average()}");
        }
    }

    [Fact]
    public void A_finger_colours_nothing_that_lies_far_from_it()
    {
        const int Near = 32;
        foreach (var activity in Enumerable.Range(1, Sketches.Count))
        foreach (var picture in new[] { PowderSketches.Regions(activity), PapyrusSketches.Regions(activity) })
            for (var x = -480; x < 490; x += 30)
            for (var y = -480; y < 490; y += 30)
                if (Region.At(picture, new(x, y)) is { } region)
                    Assert.True(
                        region.Pieces.Any(piece =>
                            Enumerable
                                .Range(0, 24 * 9)
                                .Select(i => new Vector2(x, y) + Near * (i / 24) / 8f * Angles.Direction(i % 24 * 15))
                                .Any(place => piece.Contains(place.X, place.Y))
                        ),
                        $"{region.Name} is far from {x}, {y}."
                    );
    }

    [Fact]
    public void A_twig_is_taken_hold_of_where_it_is_and_not_beside()
    {
        using var paint = new SkiaSharp.SKPaint();
        var twig = new Tool("Twig", DrawModes.STICKER, ArtSigns.Eraser);
        var stamps = new Stamps([new(twig, 110, (canvas, _) => canvas.DrawRect(-100, -6, 200, 12, paint))]);
        var upright = new DotsData
        {
            ridavID = twig.Name,
            rot = new(0, 0, 90),
            scale = new(1, 1, 1),
            col = Tint.Of("#000000"),
        };
        var middle = Stamps.PixelOf(upright);

        Assert.All([0, 80, -80], y => Assert.True(stamps.IsAt(upright, middle + new Vector2(15, y))));
        Assert.All([60, -60], x => Assert.False(stamps.IsAt(upright, middle + new Vector2(x, 0))));
    }

    [Fact]
    public void Who_still_paints_when_the_picture_is_to_be_signed_has_done_so()
    {
        Enter("Mexico_Skull");
        var finger = new Finger(game.Show);
        finger.Press(On(400, 500));
        finger.MoveTo(On(500, 500), 5);
        Technique.IsClosed = true;
        var left = Paint();

        finger.MoveTo(On(500, 800), 10);

        Assert.True(AreAlike(left, Paint()));
    }

    [Fact]
    public void Who_begins_at_once_is_told_later_what_else_there_is()
    {
        Enter("USA_Graffiti");
        PaintOn();

        game.Show.PlayUntil(() => Davevs.Any(text => text.Contains("stencil")), atMost: 60);
    }

    [Fact]
    public void A_finished_picture_hangs_in_the_gallery_and_uncovers_another()
    {
        var dots = Course.Of(TECHNIQUES.AUS_DOT);
        Course.Activity = 2;
        game.Open(dots.Name);
        game.Show.LetPlay(Temper.Clever);

        Assert.StartsWith("1 ", Path.GetFileName(Assert.Single(Exhibition.All)));
        Assert.False(Portfolio.Current.Has(ArtFiles.Unfinished(dots, 2, ArtFiles.Listed)));
        Assert.False(ActivityTracker.Current.IsLocked(dots.Technique, 3));
        Assert.True(ActivityTracker.Current.IsLocked(dots.Technique, 4));
        game.Show.PlayUntil(() => game.Show.Lines.Any(line => line.Text.Contains("unwrapped")), atMost: 30);
    }

    [Fact]
    public void Another_family_sees_no_picture_of_the_first_and_uncovers_its_own()
    {
        var dots = Course.Of(TECHNIQUES.AUS_DOT);
        game.Show.Finish(Files.Save(Path.Combine(ArtFiles.FolderOf(dots), "7.png"), [1]));
        ActivityTracker.Current.UnlockActivity(dots.Technique, 3);
        Assert.Single(Exhibition.All);

        ProfileHandlingBackendMethods.ForgetLogin();
        game.Show.Finish(TrialFamily.SignUp(5));

        Assert.Empty(Exhibition.All);
        Assert.True(ActivityTracker.Current.IsLocked(dots.Technique, 3));
    }

    [Fact]
    public void A_brush_that_only_comes_past_leaves_the_picture_bare()
    {
        Enter("Mexico_Skull");
        game.Show.Play(4);
        var brush = Find.All<ToolButton>().First(button => button.Tool == Technique.Tool);

        new Finger(game.Show).Drag(brush, On(20, 20));
        game.Show.Play(1);

        Assert.Equal((true, false), (Technique.CanUndo, Technique.HasPlacedSomethingOnCanvas));
    }

    [Fact]
    public void A_hand_that_rests_on_the_picture_leaves_no_paint_and_the_other_one_paints()
    {
        foreach (var room in new[] { "AUS_Dot", "China_Umbrella", "India_Mandala", "Mexico_Skull", "UND_Mud" })
        {
            Enter(room);
            game.Show.Play(4);
            var bare = Paint();
            var resting = new Finger(game.Show, 1);
            resting.Press(On(Technique.Example[0]));
            game.Show.Play(2);

            PaintOn();
            Assert.True(Technique.Undo(), $"{room}: nothing was painted.");
            Assert.True(AreAlike(bare, Paint()), $"{room}: the resting hand has painted.");
            resting.Release();
        }
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void The_eraser_wipes_though_the_other_hand_lay_on_a_thing_when_it_was_taken(bool lifts)
    {
        Enter("UK_Found");
        var (finger, other) = (new Finger(game.Show), new Finger(game.Show, 1));
        foreach (var x in (int[])[300, 700])
        {
            finger.Tap(On(x, 500));
            game.Show.Play(0.5f);
        }
        other.Press(On(300, 500));
        game.Show.Play(2);
        finger.Tap(Find.All<ToolButton>().Single(button => button.Tool.IsEraser));
        if (lifts)
            other.Release();
        game.Show.Play(0.5f);
        var before = Paint();

        finger.Tap(On(700, 500));
        game.Show.Play(0.5f);

        Assert.True(Technique.HasPlacedSomethingOnCanvas);
        Assert.False(AreAlike(before, Paint()));
    }

    [Theory]
    [InlineData("AUS_Dot")]
    [InlineData("China_Umbrella")]
    [InlineData("India_Mandala")]
    [InlineData("SA_Dolls")]
    public void A_tap_that_slips_is_one(string room)
    {
        Enter(room);
        game.Show.Play(4);
        Technique.Take(Technique.Tools.FirstOrDefault(tool => tool.Mode == DrawModes.FLOOD_FILL, Technique.Tool));
        var (finger, y) = (new Finger(game.Show), Technique.Example[0].Y);
        for (var x = 300; x < 700; x += 10)
        {
            var before = Technique.TapCount;
            finger.Drag(On(x, y), On(x + 20, y));
            Assert.InRange(Technique.TapCount - before, 0, 1);
            Technique.Undo();
        }
    }

    [Theory]
    [InlineData("AUS_Dot")]
    [InlineData("China_Umbrella")]
    [InlineData("Egypt_Papyrus")]
    public void A_finger_that_comes_down_beside_paints_once_it_is_on_the_picture(string room)
    {
        Enter(room);
        new Finger(game.Show).Drag(On(40, 40), On(55, 55));
        game.Show.Play(1);
        Assert.False(Technique.HasPlacedSomethingOnCanvas);

        new Finger(game.Show).Drag(On(40, 40), On(560, 640));
        game.Show.Play(1);
        Assert.True(Technique.HasPlacedSomethingOnCanvas);
    }

    [Fact]
    public void Who_taps_the_check_mark_while_the_tools_rock_signs_once_they_have_done_so()
    {
        Enter("USA_Graffiti");
        PaintOn();
        var finger = new Finger(game.Show);
        var (checkMark, davev) = (Screen.Spot(1800, 126), Find.First<MsRidav>()!);
        finger.Tap(Aim.World(checkMark.X, checkMark.Y));
        game.Show.PlayUntil(() => davev.IsExited);
        Settings.SetInt("RockingUSA_Graffiti1_count", 99);
        Technique.Take(Technique.Tools.First(tool => tool.Name == "Thin"));
        finger.Drag(On(400, 400), On(500, 500));
        var rewards = Find.First<ArtApp.Rewards>()!;
        Assert.True(rewards.IsPlaying);

        finger.Tap(Aim.World(checkMark.X, checkMark.Y));

        game.Show.PlayUntil(() => Find.First<Signature>() != null);
        Assert.False(rewards.IsPlaying);
    }

    [Fact]
    public void Pictures_and_counters_are_sent_again_while_nobody_answers_but_no_picture_after_a_newer_one()
    {
        const string Path = "uploadCertificateData";
        const string Counters = "artApp/new";
        var wire = Wire.Lay();
        wire.Spoil(Path, Wire.NoAnswer);
        wire.Spoil(Counters, Wire.NoAnswer);
        ArtCounters.Count(Course.Of(TECHNIQUES.UK_FOUND_OBJECT), 1, 125, isFinished: true);
        var sent = new[] { "older", "newer" }.Select(Send).ToArray();
        game.Show.Play(5);
        var before = wire.To(Path).Count;
        wire.Mend();
        game.Show.Finish(Task.WhenAll(sent));
        Assert.Contains("newer", Assert.Single(wire.To(Path).Skip(before)).Body);
        game.Show.PlayUntil(() => wire.To(Counters).Count == 2);
        Assert.Equal("125", wire.To(Counters)[1]["time_spent"]);
        game.Show.Take(Severity.Warning);

        static Task Send(string picture)
        {
            var file = System.IO.Path.Combine(Folders.Data, picture);
            File.WriteAllText(file, picture);
            return ArtReports.Upload(file);
        }
    }

    [Fact]
    public void No_child_paints_over_what_its_brother_has_begun()
    {
        Enter("UK_Found");
        var left = PaintOn();
        ModuleRegistry.Instance.GetModule<IUserDataService>().OnSelectChildProfile(1);
        Enter("UK_Found");
        Assert.False(Technique.HasPlacedSomethingOnCanvas);
        PaintOn();

        ModuleRegistry.Instance.GetModule<IUserDataService>().OnSelectChildProfile(0);
        Enter("UK_Found");
        Assert.True(AreAlike(left, Paint()));
    }

    [Theory]
    [InlineData("UK_Found", ArtFiles.Listed)]
    [InlineData("India_Mandala", ArtFiles.Listed)]
    [InlineData("UND_Mud", ArtFiles.Painted)]
    public void What_a_damaged_file_holds_is_set_aside_and_the_child_paints_on(string room, string extension)
    {
        Enter(room);
        var file = ArtFiles.Unfinished(Course.Find(room)!, Course.Activity, extension);
        Assert.True(game.Show.Finish(Files.Save(file, [1, 2, 3])));

        Enter(room);
        Assert.False(Technique.HasPlacedSomethingOnCanvas);
        // The parents are told.
        game.Show.PlayUntil(() => Find.First<NoticeCard>() != null);
        Find.First<NoticeCard>()!.Close();
        game.Show.Play(1);
        PaintOn();
        Assert.Equal([1, 2, 3], System.IO.File.ReadAllBytes($"{file}.damaged"));
    }

    [Fact]
    public void Clean_paper_takes_no_picture_away()
    {
        Enter("UK_Found");
        PaintOn();
        var fresh = Find.All<Button>().Single(button => button.Object.Name == "fresh");
        for (var taps = 0; taps < 10; taps++)
        {
            new Finger(game.Show).Tap(fresh);
            game.Show.Play(0.6f);
        }
        game.Show.Play(1);
        Assert.True(Technique.HasPlacedSomethingOnCanvas);

        new Finger(game.Show).Tap(Find.Named("New")!);
        game.Show.PlayUntil(() => Find.First<Technique>() is { HasPlacedSomethingOnCanvas: false, IsClosed: false });
        Assert.Single(Exhibition.All);

        PaintOn();
        ArtRoom.PutsOldAway = true;
        Enter("UK_Found");
        game.Show.PlayUntil(() => Find.First<Technique>() is { HasPlacedSomethingOnCanvas: false, IsClosed: false });
        Assert.Equal(2, Exhibition.All.Count);
    }

    [Fact]
    public void Nobody_paints_for_a_child_that_rests_sends_it_out_or_goes_on_talking()
    {
        Enter("India_Mandala");
        var (left, picture) = (PaintOn(), Technique);
        game.Show.Play(20);
        var told = game.Show.Lines.Count;

        game.Show.Play(300);
        Assert.Same(picture, Find.First<Technique>());
        Assert.True(AreAlike(left, Paint()));
        var said = game
            .Show.Lines.Skip(told)
            .Select(line => line.Text)
            .Where(text => text.Contains("Davev: "))
            .ToList();
        Assert.InRange(said.Count, 1, 3);
        Assert.Distinct(said);
    }

    [Fact]
    public void A_bead_that_was_erased_by_mistake_has_its_colour_again()
    {
        Enter("SA_Dolls");
        game.Show.Play(4);
        var bead = Technique.Example[0];
        new Finger(game.Show).Tap(On(bead));
        var coloured = Paint();

        Technique.Take(Technique.Tools.Single(tool => tool.IsEraser));
        new Finger(game.Show).Tap(On(bead));
        Assert.False(AreAlike(coloured, Paint()));
        Assert.True(Technique.Undo());
        Assert.True(AreAlike(coloured, Paint()));
    }

    [Fact]
    public void What_lives_in_the_garden_moves_when_it_is_tapped_again()
    {
        Course.Activity = 5;
        Enter("UND_Mud");
        Technique.Take(Technique.Tools.Single(tool => tool.Name == "Beetle"));
        var finger = new Finger(game.Show);
        finger.Tap(On(300, 300));
        game.Show.Play(2);
        var still = Paint();

        finger.Tap(On(300, 300));
        game.Show.Play(0.5f);
        Assert.Equal(1, Technique.TapCount);
        Assert.NotNull(Technique.Object.GetInChildren<Lifted>());

        game.Show.Play(2);
        Assert.True(AreAlike(still, Paint()));
        // Playing with it is nothing that could be taken back.
        Assert.True(Technique.Undo());
        Assert.False(Technique.HasPlacedSomethingOnCanvas);
    }

    [Fact]
    public void A_finger_pulls_a_shape_off_the_tray_and_a_tap_on_the_one_in_hand_turns_it()
    {
        Enter("Brazil_Shapes");
        var kite = Find.All<ToolButton>().Single(button => button.Tool.Name == "Kite");
        var finger = new Finger(game.Show);
        finger.Press(kite);
        finger.MoveTo(On(500, 500), 10);
        finger.Release();
        game.Show.Play(1);
        Assert.Equal((1, 0), (Technique.TapCount, Technique.TurnOf(kite.Tool)));

        finger.Tap(kite);
        Assert.Equal((1, -45), (Technique.TapCount, Technique.TurnOf(kite.Tool)));
    }

    [Fact]
    public void Who_pulls_a_thing_from_the_shelf_over_one_that_lies_there_brings_it_and_leaves_that_where_it_was()
    {
        Enter("UK_Found");
        var finger = new Finger(game.Show);
        finger.Tap(On(960, 500));

        finger.Press(Find.All<ToolButton>().Single(button => button.Tool.Name == "Feather"));
        finger.MoveTo(On(960, 500));
        finger.MoveTo(On(400, 500), 10);
        finger.Release();
        game.Show.Play(1);

        Assert.Equal(["Button", "Feather"], Technique.ridavUsedList.Select(tool => tool.Name));
        Assert.NotEqual(0, Technique.Page.Picture[960, Sketches.Side - 1 - 530].A);
    }

    [Fact]
    public void What_comes_from_the_shelf_is_what_was_seen_there_and_it_also_stays_where_it_is_dropped_on_the_rim()
    {
        Enter("UK_Found");
        var button = Find.All<ToolButton>().Single(button => button.Tool.Name == "Button");
        var picture = button.Object.AllInChildren<SpriteRenderer>().Single(part => part.Object.Name == "Button");
        var finger = new Finger(game.Show);
        List<string> seen = [];
        for (var y = 100; y < 1000; y += 100)
        {
            seen.Add(picture.Sprite!.Name.Split(' ')[^1]);
            finger.Press(button);
            // On the near rim it has not been over the picture yet.
            finger.MoveTo(On(y % 200 == 0 ? -15 : Sketches.Side + 15, y), 10);
            finger.Release();
            game.Show.Play(1);
        }

        var kept = Portfolio.Current.Find(ArtFiles.Unfinished(Technique.Course, Technique.Activity, ArtFiles.Listed));
        var laid = RecordXml.Read<AllData>(Encoding.UTF8.GetString(game.Show.Finish(kept)!))!.data;
        Assert.Equal(seen, laid.Select(piece => piece.col.Html), StringComparer.OrdinalIgnoreCase);
        Assert.NotEqual(1, seen.Distinct().Count());
        Assert.All(laid, piece => Assert.InRange(Stamps.PixelOf(piece).X, 50, Sketches.Side - 50));
    }

    [Fact]
    public void A_thing_that_hangs_on_a_finger_when_the_child_goes_home_is_not_lost()
    {
        Enter("UK_Found");
        new Finger(game.Show).Tap(On(300, 500));
        var left = Paint();

        var finger = new Finger(game.Show, 1);
        finger.Press(On(300, 500));
        finger.MoveTo(On(700, 300), 10);
        Assert.False(AreAlike(left, Paint()));
        Enter("UK_Found");
        Assert.True(AreAlike(left, Paint()));
    }

    [Theory]
    [InlineData("UND_Mud")]
    [InlineData("Canada_Tissue")]
    public void A_complete_picture_is_complete_when_the_child_comes_back(string room)
    {
        Enter(room);
        foreach (var tool in Technique.Tools.Where(tool => !tool.IsEraser).ToArray())
        {
            Technique.Take(tool);
            new Finger(game.Show).Drag(On(300, 300), On(600, 500));
        }
        Assert.True(Technique.IsComplete);
        game.Show.Play(1);

        Enter(room);
        Assert.True(Technique.IsComplete);
    }

    [Fact]
    public void A_picture_whose_room_has_gone_while_it_was_read_is_not_damaged()
    {
        Enter("UND_Mud");
        var left = PaintOn();
        game.Open("UND_Mud");
        game.Open("UK_Found");
        game.Show.Play(1);

        Enter("UND_Mud");
        Assert.True(AreAlike(left, Paint()));
    }

    [Fact]
    public void While_one_hand_rests_on_the_picture_each_stroke_of_the_other_can_be_taken_back()
    {
        Enter("Mexico_Skull");
        var left = Paint();
        new Finger(game.Show, 1).Press(On(400, 300));
        game.Show.Play(2);
        var other = new Finger(game.Show, 2);
        other.Drag(On(400, 500), On(600, 500));
        var once = Paint();
        other.Drag(On(400, 600), On(600, 600));

        Assert.True(Technique.Undo());
        Assert.True(AreAlike(once, Paint()));
        Assert.True(Technique.Undo());
        Assert.True(AreAlike(left, Paint()));
    }

    [Fact]
    public void Blue_tissue_on_yellow_is_green()
    {
        Enter("Canada_Tissue");
        Technique.Take(Technique.Tools.Single(tool => tool.Name == "Sun"));
        foreach (var colour in new[] { "#FFE04A", "#4AA4EE" })
        {
            Technique.Take(Technique.Tools.Single(tool => tool.Colour == colour));
            new Finger(game.Show).Tap(On(300, 300));
        }
        var mixed = Technique.Page.Picture[300, Sketches.Side - 1 - 330];
        Assert.True(mixed.G > 1.3f * Math.Max(mixed.R, mixed.B), $"{mixed}");
    }

    [Theory]
    [InlineData(1)]
    [InlineData(3)]
    public void Undo_takes_a_stencil_off_before_what_was_painted_without_it(int fingers)
    {
        Enter("USA_Graffiti");
        var finger = new Finger(game.Show);
        finger.Drag(On(200, 300), On(400, 300));
        var left = Paint();
        Technique.Take(Technique.Tools.First(tool => tool.Mode == DrawModes.STENCILS));
        Finger[] hand = [.. Enumerable.Range(1, fingers).Select(number => new Finger(game.Show, number))];
        // The card is laid, and sprayed through.
        foreach (var start in (float[])[700, 680])
        {
            foreach (var each in hand)
                each.Press(On(start, 600));
            foreach (var each in hand)
                each.MoveTo(On(1400 - start, 600));
            foreach (var each in hand)
                each.Release();
        }
        Assert.False(AreAlike(left, Paint()));

        Assert.True(Technique.Undo());
        Assert.True(Technique.Undo());
        Assert.True(AreAlike(left, Paint()));
        Assert.Null(Find.First<Stencil>());
    }

    [Fact]
    public void Who_holds_a_stencil_with_one_finger_and_sprays_with_another_loses_no_stroke()
    {
        Enter("USA_Graffiti");
        var (finger, other) = (new Finger(game.Show), new Finger(game.Show, 1));
        finger.Drag(On(200, 300), On(400, 300));
        Technique.Take(Technique.Tools.First(tool => tool.Mode == DrawModes.STENCILS));
        other.Press(On(700, 600));
        game.Show.Play(2);

        finger.Drag(On(680, 600), On(720, 600));
        Assert.NotEqual(0, Technique.Page.Picture[300, Sketches.Side - 1 - 300].A);
    }

    [Fact]
    public void Paint_that_still_runs_brings_no_finished_picture_back()
    {
        Enter("USA_Graffiti");
        PaintOn();
        game.Show.Finish(Technique.Forget());
        Technique.SaveData();
        game.Show.Play(1);
        Assert.False(Portfolio.Current.Has(ArtFiles.Unfinished(Technique.Course, 1, ArtFiles.Painted)));
    }

    [Fact]
    public void The_quickest_stroke_has_no_gap_and_each_finger_has_its_own()
    {
        Enter("USA_Graffiti");
        Finger[] fingers = [new(game.Show, 1), new(game.Show, 2)];
        foreach (var (i, finger) in fingers.Index())
            finger.Press(On(200, 200 + 500 * i));
        foreach (var (i, finger) in fingers.Index())
            finger.MoveTo(On(820, 200 + 500 * i));
        foreach (var finger in fingers)
            finger.Release();

        foreach (var y in new[] { 200, 700 })
            Assert.All(Enumerable.Range(20, 62), x => Assert.NotEqual(0, PaintAt(x * 10, y)));
        Assert.Equal(0, PaintAt(500, 450));

        static float PaintAt(int x, int y) => Technique.Page.Picture[x, Sketches.Side - 1 - y].A;
    }

    void Enter(string room)
    {
        game.Open(room);
        game.Show.PlayUntil(() => !Technique.IsClosed);
    }

    // A first touch may only fetch what is painted next.
    byte[] PaintOn()
    {
        var before = Paint();
        Technique.Take(Technique.Tools.Last(tool => tool.IsColour || !tool.IsEraser));
        var finger = new Finger(game.Show);
        for (var touch = 0; touch < 3; touch++)
        {
            finger.Press(On(Technique.Example[0]));
            foreach (var place in Technique.Example.ToArray())
                finger.MoveTo(On(place), 2);
            finger.Release();
            var now = Paint();
            if (!AreAlike(before, now))
                return now;
        }
        throw new TimeoutException($"Nothing can be painted in {Scenes.Active.Name}.");
    }

    byte[] Paint()
    {
        game.Show.Play(1);
        return Technique.Page.Picture.ReadPixels();
    }

    // But for the soft edges of paint that was laid twice. Each fifth byte is a sample of all colours.
    static bool AreAlike(byte[] one, byte[] other)
    {
        var different = 0;
        for (var i = 0; i < one.Length; i += 5)
            if (Math.Abs(one[i] - other[i]) > 100)
                different++;
        return different < 60;
    }

    static Aim On(float x, float y) => On(new Vector2(x, y));

    static Aim On(Vector2 pixel)
    {
        var place = Technique.Object.ToWorld(new Vector3(Technique.Page.PlaceOf(pixel), 0));
        return Aim.World(place.X, place.Y);
    }
}
