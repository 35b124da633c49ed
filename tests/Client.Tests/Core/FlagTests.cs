namespace VEM.Tests;

/// <summary>Tests of flags for which a server may also send other numbers than 0 and 1.</summary>
public sealed class FlagTests
{
    [Theory]
    [InlineData(0, false)]
    [InlineData(1, true)]
    [InlineData(2, false)]
    public void Only_one_unlocks_a_kind_of_quest_marks_it_and_moves_a_frame(int flag, bool isSet)
    {
        var quest = new QuestTopButtonModel(QuestType.Main, new QuestContentEntity { is_unlock = flag, is_batch = flag });
        Assert.Equal((isSet, isSet), (quest.IsUnlocked, quest.Badged));
        Assert.Equal(isSet, IconFrameModel.Of(new ProfileIconFrameDataEntity { is_skeleton = flag }).IsSkeleton);
    }
}
