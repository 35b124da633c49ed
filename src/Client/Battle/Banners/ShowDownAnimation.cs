namespace VEM.Battle;

/// <summary>Shows a result after an introduction, such as a badge or the panels of both teams.</summary>
[FromTemplate]
public sealed class ShowDownAnimation : TimelinePlayer
{
    JudgeAnimation judge = null!;

    [FromTemplate]
    float judgeDelay = 0;

    public async Task PlayIn(int type)
    {
        Play("In");
        await Clock.Delay(TimeSpan.FromSeconds(judgeDelay), Gone);
        await judge.PlayIn(type);
    }

    public Task PlayOut()
    {
        Play("Out");
        return judge.PlayOut();
    }
}
