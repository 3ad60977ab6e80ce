using Corvanta.Backend.Children;

namespace Corvanta.Backend.Outbox;

/// <summary>What a child has done itself, as far as anybody knows. Whatever a letter says of a child, it asks here.</summary>
/// <param name="Stage">That of its games, which move on whoever plays them.</param>
/// <param name="GamesSeen">To their end, though the hand may have played them.</param>
/// <param name="RightAtOnce">What it was lately asked, and knew at the first try, the latest first.</param>
sealed record Deeds(string Stage, long GamesSeen, IReadOnlyList<string> RightAtOnce)
{
    const int DaysOfLately = 28;

    // So many fit into a line.
    const int Answers = 3;

    public static Deeds Of(Child child, Database database, DateTimeOffset now) =>
        new(StageOf(child, database), GamesSeenBy(child, database), AnswersOf(child, database, now));

    // Until its first game after the first day, it stands where it starts. So does whoever was placed anew, whatever its device
    // still tells of the place before.
    static string StageOf(Child child, Database database) =>
        database.Row(
            $"""
            SELECT stage FROM progress WHERE child = {child.Id} AND games_completed > 0
                AND coalesce(json_extract(curriculum, '$.CurriculumState.Bucket'), {child.StartingStage}) = {child.StartingStage}
            """
        )
            is { } row
        && (string?)row["stage"] is { } stage
            ? stage
            : child.StartingStage;

    // Reports are let go after some thousand games. Then the curriculum's own count, which lacks the first day, is the least.
    static long GamesSeenBy(Child child, Database database) =>
        database.Number(
            $"""
            SELECT max(count(*), coalesce((SELECT games_completed FROM progress WHERE child = {child.Id}), 0)) FROM reports
            WHERE child = {child.Id} AND kind = 'event' AND json_extract(body, '$.eventName') = 'game_ended'
                AND coalesce(json_extract(body, '$.eventProperties.game_completions'),
                    json_extract(body, '$.eventProperties.completed')) > 0
            """
        );

    // Each as it was answered last. Only letters, single numbers and words: no rows of them, and no names of files.
    static List<string> AnswersOf(Child child, Database database, DateTimeOffset now) =>
        database
            .Rows(
                $"""
                SELECT json_extract(body, '$.eventProperties.question_text') AS answer,
                    json_extract(body, '$.eventProperties.accuracy') AS accuracy, max(id) AS latest
                FROM reports
                WHERE child = {child.Id} AND kind = 'event' AND json_extract(body, '$.eventName') = 'game_question'
                    AND json_extract(body, '$.eventProperties.question_completed') = 1
                    AND received_at > {now.AddDays(-DaysOfLately).ToStamp()}
                    AND length(answer) BETWEEN 1 AND 10 AND answer NOT GLOB '*[ ,_]*'
                GROUP BY answer HAVING accuracy = '1' ORDER BY latest DESC LIMIT {Answers}
                """
            )
            .ConvertAll(row => $"{row["answer"]}");
}
