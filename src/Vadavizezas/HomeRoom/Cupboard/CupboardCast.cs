using Corvanta.Look;
using Corvanta.Look.Cast;
using Corvanta.Look.Screens;
using static Corvanta.Dovodizudud.Homeroom.HomeroomAudioDB.NAME;
using Scenery = Corvanta.Look.Screens.CupboardScenery;

namespace Corvanta.Dovodizudud.HomeRoom;

/// <summary>Builds the cupboard with its clock and its calendar, and their close-up.</summary>
static class CupboardCast
{
    const float Small = 0.36f;
    const float Wide = -0.3f;

    static readonly StateChart doors = new StateChart()
        .State("Shut")
        .On(ClockCalendarFeature.Open, to: ClockCalendarFeature.Open)
        .On(ClockCalendarFeature.OpenInstantly, to: FeatureMoves.Idle)
        .State(
            new KeyedClip(ClockCalendarFeature.Open)
                .Part("Left")
                .ScaleX((0.6f, Wide, Ease.OutBack))
                .Part("Right")
                .ScaleX((0.1f, -1), (0.7f, -Wide, Ease.OutBack))
        )
        .Then(FeatureMoves.Idle)
        .Resting(new KeyedClip("Stand").Turn((0, 0)).Part("Left").ScaleX((0, Wide)).Part("Right").ScaleX((0, -Wide)));

    public static ClockCalendarFeature PutIn(HomeRoomBindings room)
    {
        var time = new TimeData();
        var cupboard = room
            .Room.Put("Cupboard", new SortingGroup { Order = Depth.Features }, HomeRoomScenery.CupboardFoot)
            .Object;
        var rim = cupboard.PutSprite("Rim", Scenery.CupboardRim, default, 0);
        room.outlineComponents.Add(cupboard.Add(new HomeRoomFeatureOutlineComponent(rim)));
        cupboard.PutSprite("Body", Scenery.Cupboard, default, 0);
        var clock = PutClock(cupboard.PutSprite("Clock", Scenery.SmallDial, new(0, 3.3f), 0).Object, time);
        var page = cupboard.PutSprite("Calendar", Scenery.SmallCalendar, new(0, 1.18f), 0).Object;
        var calendar = PutLines(page, Small, time);
        cupboard.PutSprite("Left", Scenery.CupboardDoor, new(-1.14f, 2.25f), 5);
        cupboard.PutSprite("Right", Scenery.CupboardDoor, new(1.14f, 2.25f), 5).Object.LocalScale = new(-1, 1, 1);
        cupboard.Add(new BoxCollider { Size = new(2.7f, 4.7f), Offset = new(0, 2.35f) });
        return cupboard.Add(
            new ClockCalendarFeature(clock, calendar, PutCloseUp(room, time))
            {
                featureAnimator = cupboard.Add(new Animator(doors)),
                featureInteractable = cupboard.Add(new RoomInteractable { tapFeedback = cupboard }),
            }
        );
    }

    static SimpleClock PutClock(StageObject dial, TimeData time) =>
        dial.Add(
            new SimpleClock(new ClockSettings { SecondStepType = ClockSettings.StepTypes.STEP }, time)
            {
                secondHand = dial.PutSprite("Seconds", Scenery.SecondHand, default, 1).Sized(Small).Object,
                minuteHand = dial.PutSprite("Minutes", Scenery.MinuteHand, default, 2).Sized(Small).Object,
                hourHand = dial.PutSprite("Hours", Scenery.HourHand, default, 3).Sized(0.42f).Object,
            }
        );

    static SimpleCalendar PutLines(StageObject page, float scale, TimeData? time = null)
    {
        return page.Add(
            new SimpleCalendar(time)
            {
                monthText = Line("Month", 1.48f, 0.54f),
                dateText = Line("Date", -0.2f, 2.1f),
                weekDayText = Line("Weekday", -1.9f, 0.56f),
            }
        );

        TextRenderer Line(string name, float y, float size) =>
            page.Put(
                name,
                new TextRenderer("", size * scale) { Level = Level.CapLine, Order = 1 },
                new Vector2(0, y * scale)
            );
    }

    static ClockCalendarZoomedIn PutCloseUp(HomeRoomBindings room, TimeData time)
    {
        var sheet = CloseUp.PutSheet(
            room.Room,
            "Large cupboard",
            ClockCalendarZoomedIn.ZoomIn,
            ClockCalendarZoomedIn.ZoomOut
        );
        var shelves = sheet
            .Object.PutSprite("Shelves", Scenery.Shelves, new(0.9f, 0), 0)
            .With(new BoxCollider { Size = new(12.4f, 7.9f) })
            .Object;
        var clock = shelves.Put("Clock", new SortingGroup { Order = 1 }, new(-2.48f, -0.1f));
        var page = shelves.Put("Calendar", new SortingGroup { Order = 1 }, new(3.52f, -0.1f));
        clock.Object.PutSprite("Dial", Scenery.Dial, default, 0);
        page.Object.PutSprite("Page", Scenery.Calendar, default, 0);
        var closeUp = sheet.Object.Add(
            new ClockCalendarZoomedIn(room, time)
            {
                featureAnimator = sheet,
                clockGroup = clock,
                calendarGroup = page,
                minuteHand = PutHand(clock.Object, Scenery.MinuteHand),
                hourHand = PutHand(clock.Object, Scenery.HourHand),
                clockFace = clock.Object.Add(new ClockFaceHandler()),
                calendar = PutLines(page.Object, 1),
                robin = sheet
                    .Object.Put("Robin", new Actor(Robin.Front) { Order = 2 }.SpeaksAs("Robin"), new(-6.4f, -4.6f))
                    .Sized(1.1f),
            }
        );
        clock.With(new CircleCollider(3)).Object.Add(new RoomInteractable { TapNameSFX = SFX_ClockTap }).OnTap +=
            closeUp.ClockTapped;
        page.With(new BoxCollider { Size = new(4.2f, 5.4f) })
            .Object.Add(new RoomInteractable { TapNameSFX = SFX_CalendarTap })
            .OnTap += closeUp.CalendarTapped;
        closeUp.robin.Object.Add(new RoomInteractable()).OnTap += () => closeUp.robin.Play("hop");
        return closeUp;
    }

    // Its only child is the same hand in white, for the colour of what is being explained.
    static SpriteRenderer PutHand(StageObject dial, Sprite picture)
    {
        var hand = dial.PutSprite(picture.Name, picture, default, 2);
        hand
            .Object.PutSprite(
                "Lit",
                picture == Scenery.HourHand ? Scenery.LitHourHand : Scenery.LitMinuteHand,
                default,
                3
            )
            .Object.IsOn = false;
        return hand;
    }
}
