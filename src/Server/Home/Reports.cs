using VEM.Network.Domain;

namespace VEM.Server;

/// <summary>Activity reports: every few hours, the characters finish one with rewards, which the player collects.</summary>
sealed class Reports : IEndpoints, IHomePart
{
    /// <param name="Hours">How long a report takes.</param>
    /// <param name="Most">How many reports can wait at once.</param>
    /// <param name="First">How many reports wait for a new player.</param>
    /// <param name="Finds">The rewards of each report; after the last one, they start over.</param>
    sealed record ReportTable(int Hours, int Most, int First, Reward[][] Finds);

    static readonly ReportTable table = Tables.Read<ReportTable>("World/Reports");

    public void Add(EndpointTable endpoints) => endpoints.On(ApiName.HomeReport, HandOver);

    public void Fill(Call call, HomeDataResultEntity home) => home.report_info = Look(call);

    static ReportBook Of(Call call)
    {
        var reports = call.Player.Get<ReportBook>();
        DateTimeOffset oldest = call.Now.AddHours(-table.Hours * table.Most);
        reports.Since ??= call.Now.AddHours(-table.Hours * table.First);
        if (reports.Since < oldest)
            reports.Since = oldest;
        // The clock was set back: the next report takes its full time from now.
        if (reports.Since > call.Now)
            reports.Since = call.Now;
        return reports;
    }

    static int Waiting(Call call) => (int)((call.Now - Of(call).Since!.Value).TotalHours / table.Hours);

    static ReportEntity Look(Call call)
    {
        int waiting = Waiting(call);
        DateTimeOffset next = Of(call).Since!.Value.AddHours(table.Hours * (waiting + 1));
        return new ReportEntity
        {
            is_stack = waiting > 0 ? 1 : 0,
            next_stack_time = (int)(next - call.Now).TotalSeconds,
            // The more reports are waiting, the fuller the picture.
            home_report_id = Math.Max(1, waiting),
        };
    }

    static HomeReportResultEntity HandOver(Call call)
    {
        if (Waiting(call) == 0)
            throw Refusal.Notice("新しい活動報告書は、まだありません。");
        ReportBook reports = Of(call);
        Reward[] finds = table.Finds[reports.Count++ % table.Finds.Length];
        reports.Since = reports.Since!.Value.AddHours(table.Hours);
        call.Grant(finds);
        call.Did(DeedKind.ReportReceived);
        GetRewardItem[] found = [.. finds.Select(call.Describe).Select(Show)];
        return new()
        {
            max_reward_rank = found.Max(find => find.rarity),
            get_reward_list = found,
            report_info = Look(call),
        };
    }

    static GetRewardItem Show(Description find) =>
        new()
        {
            reward_type = find.Type,
            reward_id = find.Id,
            reward_count = find.Count,
            rarity = find.Rarity,
            illust_id = find.Illust,
            detail = find.Text,
            have_count = find.Held,
            item_name = find.Name,
        };
}
