namespace VEM.Tutorial;

public interface ITutorialManageModel : IDisposable
{
    /// <summary>The steps of the tutorial. The player's progress is the last completed one.</summary>
    enum Progress
    {
        None = 0,
        Prologue_1 = 1,
        DemoBattle = 2,
        Prologue_2 = 3,
        OpeningMoive = 4,
        Prologue_3 = 5,
        Battle_1 = 6,
        Battle_2 = 7,
        Battle_3 = 8,
        Prologue_4 = 9,
        Mypage = 10,
        Gacha = 11,
        HScene = 12,
        LoginBonus = 13,

        /// <summary>The tutorial is finished. The server stores <see cref="End_0"/> for it.</summary>
        End = 14,

        /// <summary>The number that the server stores for <see cref="End"/>.</summary>
        End_0 = 1000,
    }

    int CurrentProgress { get; }
    void SetCurrentProgress(int progress);
}

public sealed class TutorialManageModel : ModelBase, ITutorialManageModel
{
    public int CurrentProgress { get; private set; }

    public void SetCurrentProgress(int progress) => CurrentProgress = progress;
}
