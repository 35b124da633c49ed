namespace VEM.Missions;

/// <summary>The board of a login bonus that runs for a limited time, with its own background.</summary>
[FromTemplate]
public class LoginBonusEventView : LoginBonusBoardView
{
    /// <summary>The number of days for which the first icon of the second row stays empty. The board has two rows of four icons.</summary>
    const int Week = 7;
    const int FirstRow = 4;

    VEMTextLabel ScheduleText = null!;
    SpriteView BackGround = null!;

    public override Task UpdateView(LoginBonusDataModel data)
    {
        ScheduleText.SetText($"{data.StartDate:yyyy/MM/dd}～{data.EndDate:yyyy/MM/dd HH:mm}");
        ScheduleText.Object.Parent!.SetActive(data.IsEnableDate);
        return Task.WhenAll(base.UpdateView(data), BackGround.UpdateRender($"{Pictures}{data.BgId}.png"));
    }

    protected override int SlotOf(int day, int days) => days == Week && day >= FirstRow ? day + 1 : day;
}
