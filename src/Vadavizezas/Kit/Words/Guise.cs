namespace Corvanta.Vadavizeza;

/// <summary>How an item is met. A lesson from "text to picture" has words to bring, and a picture that asks for them.</summary>
public enum Guise
{
    Text,
    Picture,
    Sound,
}

public static class Guises
{
    extension(Lesson lesson)
    {
        /// <summary>Of the things to choose from.</summary>
        public Guise GuiseOfAnswers => Named(lesson.Game.Content.Split(" to ")[0]);

        /// <summary>Of what asks for them.</summary>
        public Guise GuiseOfWish => Named(lesson.Game.Content.Split(" to ")[^1]);
    }

    static Guise Named(string content) =>
        content.Trim().ToLowerInvariant() switch
        {
            "audio" => Guise.Sound,
            "picture" => Guise.Picture,
            _ => Guise.Text,
        };
}
