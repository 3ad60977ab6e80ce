/*
 * Bakes small sheets and checks where their sprites lie, when the cache spares a bake, and what
 * comes of damaged files, failing drawings and other window sizes. Most tests use the post of the
 * base class, 120 × 240 in the drawing and 1 × 2 in the world, where y points up. PixelsOf holds a
 * sheet, reads its first texture and releases it, so the next call with a new sheet has to load or
 * bake again. SheetsBaked tells which of the two it was.
 */
namespace Corvanta.Look.Tests;

public sealed class SheetTests : Kitchen
{
    [Theory]
    [InlineData(0, false)]
    [InlineData(0, true)]
    [InlineData(2000, false)]
    [InlineData(2000, true)]
    public void A_sprite_lies_around_its_pivot_as_it_was_drawn_without_empty_margins(float right, bool hasArea)
    {
        var sheet = new Sheet("posts", Bakery);
        // The area has room for the post at both places, as 2000 + 120 is below 2500, and the wide
        // rest must be trimmed off.
        SKRect? area = hasArea ? new SKRect(-500, -500, 2500, 500) : null;
        var post = sheet.Add(
            "post",
            c =>
            {
                using var _ = c.At(right, 0);
                Post(c);
            },
            lift: 5,
            area: area
        );
        Camera.Main.Object.Hold(sheet);

        // With 120 drawing units to one of the world, 2000 puts the left foot at 16.67 and the
        // right edge at 17.67.
        var foot = new Vector2(right / 120, 0);
        Assert.InRange(Vector2.Distance(post.Bounds.Min, foot), 0, .05f);
        Assert.InRange(Vector2.Distance(post.Bounds.Max, foot + new Vector2(1, 2)), 0, .05f);
        Assert.True(post.HasPaperAt(foot + new Vector2(.5f, 1.9f)));
        // The shadow spreads wider than the paper, so Bounds has to leave it out.
        Assert.True(post.Cutout!.Shadow!.Bounds.Width > post.Bounds.Width);
    }

    [Fact]
    public void Parts_of_a_drawing_may_stand_far_from_each_other()
    {
        // This is 10 units in the world, which puts the middle of the second post at 10.5.
        const float gap = 1200;
        var sheet = new Sheet("posts", Bakery);
        var gate = sheet.Add(
            "gate",
            c =>
            {
                Post(c);
                using var _ = c.At(gap, 0);
                Post(c);
            }
        );
        Camera.Main.Object.Hold(sheet);

        Assert.True(gate.HasPaperAt(new Vector2(.5f, 1)));
        Assert.True(gate.HasPaperAt(new Vector2(gap / 120 + .5f, 1)));
    }

    [Fact]
    public void A_sprite_with_borders_keeps_its_whole_area()
    {
        var sheet = new Sheet("posts", Bakery);
        // The area is 360 × 360, so 3 × 3 units, though the post fills 1 × 2 of it; without
        // borders the rest would be trimmed.
        var post = sheet.Add("post", Post, area: new SKRect(-120, -360, 240, 0), borders: new Borders(130));
        Camera.Main.Object.Hold(sheet);

        Assert.InRange(Vector2.Distance(post.Bounds.Size, new Vector2(3)), 0, .02f);
    }

    [Fact]
    public void The_next_start_draws_nothing_and_has_the_same_pixels()
    {
        var first = PixelsOf(Posts());
        var restarted = NewBakery();

        Assert.Equal(first, PixelsOf(Posts(restarted)));
        // Equal pixels could also come from drawing twice, so the counts have to show that the
        // second bakery drew nothing.
        Assert.Equal((1, 0), (Bakery.SheetsBaked, restarted.SheetsBaked));
    }

    [Fact]
    public void A_scene_draws_nothing_whose_templates_were_baked_ahead()
    {
        Bakery.BakeAhead([new Template("fence", _ => { }, Posts())]);
        Assert.True(SpinWait.SpinUntil(IsBaked, TimeSpan.FromMinutes(2)));
        var opened = NewBakery();
        PixelsOf(Posts(opened));

        Assert.Equal(0, opened.SheetsBaked);

        // The folder may not exist before the first write, and listing it would then throw. A lone
        // name that ends in .sheet means that no .tmp is left beside it.
        bool IsBaked() => Directory.Exists(Folder) && Cached is [var file] && file.EndsWith(".sheet");
    }

    [Fact]
    public void Pages_that_were_dropped_after_the_upload_come_back_for_a_touch()
    {
        PixelsOf(Posts());
        var file = Path.Combine(Folder, Cached[0]);
        using var slab = Slab.Map(file);

        slab.DropPages();

        // Reading all bytes touches the dropped pages, which have to be filled from the file
        // again.
        Assert.Equal(File.ReadAllBytes(file), new BakedSheet(slab).Bytes.ToArray());
    }

    [Theory]
    [InlineData("empty")]
    [InlineData("cut short")]
    [InlineData("head")]
    [InlineData("one pixel")]
    public void A_damaged_file_is_baked_anew(string damage)
    {
        var sound = PixelsOf(Posts());
        var file = Path.Combine(Folder, Cached[0]);
        var bytes = File.ReadAllBytes(file);
        // Inverting all bits changes the byte whatever it was: byte 7 near the start or the 500th
        // from the end. The other two cases leave 0 or 4000 bytes.
        if (damage is "head" or "one pixel")
            bytes[damage == "head" ? 7 : ^500] ^= 0xFF;
        else
            bytes = bytes[..(damage == "empty" ? 0 : 4000)];
        File.WriteAllBytes(file, bytes);

        Assert.Equal(sound, PixelsOf(Posts()));
        Assert.Equal(sound, PixelsOf(Posts()));
        // One bake at the start and one for the damage; a third would mean that the second did not
        // leave a sound file.
        Assert.Equal(2, Bakery.SheetsBaked);
    }

    [Fact]
    public void Where_nothing_can_be_written_it_is_baked_into_memory()
    {
        var sound = PixelsOf(Posts());
        // No folder can be made below a file, so each attempt to write fails. Cached still lists
        // the old folder, as it does not follow the bakery's.
        Bakery.Folder = Path.Combine(Folder, Cached[0], "below a file");

        Assert.Equal(sound, PixelsOf(Posts()));
        Assert.Empty(Show.Lines);
    }

    [Fact]
    public void A_drawing_that_throws_gives_one_warning_and_a_stand_in_that_is_not_kept()
    {
        var sheet = Posts();
        var broken = sheet.Add("broken", _ => throw new FileNotFoundException("No such sticker."), lift: 3);

        PixelsOf(sheet);
        Camera.Main.Object.Hold(sheet);

        Assert.Contains("broken", Assert.Single(Show.Take(Severity.Warning)));
        Assert.True(broken.HasPaperAt(Vector2.Zero));
        Assert.True(sheet["post"].HasPaperAt(new Vector2(.5f, 1)));
        Assert.Equal(2, Bakery.SheetsBaked);
    }

    [Fact]
    public void Programs_that_bake_the_same_sheet_at_once_leave_one_sound_file()
    {
        var all = new byte[6][];

        // Each has a bakery of its own, as separate programs would, so what they write meets in
        // the folder.
        Parallel.For(0, all.Length, i => all[i] = PixelsOf(Posts(NewBakery())));

        Assert.All(all, pixels => Assert.Equal(all[0], pixels));
        Assert.Single(Cached);
        Assert.Equal(all[0], PixelsOf(Posts()));
        // The bakery of the fixture took no part above, so zero means that it could use the file
        // left behind.
        Assert.Equal(0, Bakery.SheetsBaked);
    }

    [Fact]
    public void In_a_larger_window_loaded_sheets_get_finer_pixels_and_keep_their_size()
    {
        var sheet = Posts();
        Camera.Main.Object.Hold(sheet);
        var coarse = sheet["post"].Cutout!;

        Bakery.FitTo(new ScreenFit(2560, 1440));
        Assert.True(SpinWait.SpinUntil(() => Bakery.Renewal.IsCompleted, TimeSpan.FromMinutes(2)));

        // The renewal sets a new cutout, so it is read again. Source is in pixels and doubles,
        // while Bounds is in world units and stays.
        var fine = sheet["post"].Cutout!;
        Assert.InRange(fine.Source.Height / coarse.Source.Height, 1.95f, 2.05f);
        Assert.InRange(fine.Bounds.Height / coarse.Bounds.Height, .98f, 1.02f);
    }

    [Theory]
    [InlineData(320, 200, .6f)]
    [InlineData(1280, 720, .6f)]
    [InlineData(1290, 730, .6f)]
    [InlineData(1366, 768, .75f)]
    [InlineData(1920, 1080, .9f)]
    [InlineData(7680, 4320, 1.8f)]
    public void The_scale_goes_in_steps(int width, int height, float scale)
    {
        // In proportion, a width of 1366 needs .64 and gets .75, while 1290 needs .605 and stays
        // at .6. By the same rule 320 would come to .15 and 7680 to 3.6, but .6 and 1.8 are
        // expected.
        Bakery.FitTo(new ScreenFit(width, height));

        Assert.Equal(scale, Bakery.Scale);
    }

    [Fact]
    public void A_sheet_too_large_for_a_graphics_card_is_baked_coarser()
    {
        var sheet = new Sheet("road", Bakery);
        var road = sheet.Add("road", c => c.Clear(SKColors.Tan), area: new SKRect(0, 0, 24000, 20));
        Camera.Main.Object.Hold(sheet);

        // The width in the world stays 24000 / 120 = 200 however few pixels the texture gets.
        Assert.InRange(road.Texture!.Width, 4096, 8192);
        Assert.Equal(200, road.Bounds.Width, .1f);
    }
}
