namespace VEM.Network.Domain;

public class HomeReportRepository : IResult
{
    public HomeReportResultEntity result = new();
}

public class HomeReportResultEntity
{
    public int max_reward_rank;
    public GetRewardItem[] get_reward_list = [];
    public ReportEntity report_info = new();
}

public class GetRewardItem
{
    /// <summary>1 item, 2 character, 3 equipment, 98 free stones, 99 paid stones.</summary>
    public int reward_type;
    public int reward_id;
    public int reward_count;
    public int rarity;
    public string illust_id = "";
    public string detail = "";
    public int have_count;
    public string item_name = "";
}

public class ReportEntity
{
    /// <summary>Whether there is another report.</summary>
    public int is_stack;
    public int next_stack_time;

    /// <summary>The picture of the report button.</summary>
    public int home_report_id = 1;
}
