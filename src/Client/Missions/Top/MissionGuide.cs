namespace VEM.Missions;

/// <summary>The analyst who sets the missions, and the numbers of her voice lines for each occasion.</summary>
static class MissionGuide
{
    public const int Welcome = 7;

    static readonly int[] praise = [3, 4];
    static readonly int[] praiseForAll = [5, 6];

    static readonly string[] words =
    [
        "私は分析官だから、データを取るのとデータを解析するのが主な仕事なの",
        "前に家に帰ったのっていつだったかしら？",
        "おかげでいいデータが取れたわ",
        "君には簡単な課題だったかしら",
        "課題達成おつかれさま",
        "君のおかげで研究がはかどっているわ",
        "見て見て、あなたのデータが\nこんなにいっぱい溜まってるわ",
    ];

    public static Guide Guide { get; } = new(1045001, "ロヴィル", words[Welcome - 1]) { TapVoices = [1, 2, 6], Words = words };

    /// <param name="isAllDone">Whether the reward was for finishing all daily missions.</param>
    /// <returns>The text of the voice line that is played.</returns>
    public static string Praise(this GuideView guide, bool isAllDone)
    {
        int voice = Chance.Random.GetItems(isAllDone ? praiseForAll : praise, 1)[0];
        guide.Speak(voice);
        return words[voice - 1];
    }
}
