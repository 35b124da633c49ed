using System.Globalization;
using System.Security.Cryptography;
using System.Text;
using VEM.Network.Domain;

namespace VEM.Server;

/// <summary>What a player has read of the news.</summary>
public sealed class ReadNews
{
    /// <summary>The notices that the player doesn't want to see again.</summary>
    public HashSet<int> Notices { get; set; } = [];

    /// <summary>The news board as it was when the player looked at it last; "" before the first time.</summary>
    public string Board { get; set; } = "";
}

/// <summary>The notices that greet the player on the home screen, and the mark on the button to the news.</summary>
sealed class NoticeEndpoints : IEndpoints, IHomePart
{
    sealed record Notice(int Id, string Picture, bool IsMonthly);

    static readonly Notice[] notices = Tables.Read<Notice[]>("World/Notices");

    /// <summary>Changes with what stands on the board.</summary>
    static readonly string board = Convert.ToHexString(SHA256.HashData(Encoding.UTF8.GetBytes(Pages.Find("info/index")!)));

    public void Add(EndpointTable table)
    {
        table.On<StartupNotificationRequest, StartupNotificationRepository>(ApiName.StartupNotification, Hide);
        table.On(ApiName.InfoNewCheck, ReadBoard);
    }

    public void Fill(Call call, HomeDataResultEntity home)
    {
        var read = call.Player.Get<ReadNews>();
        home.info_forced_display = read.Board.Length == 0;
        home.exist_new_info = read.Board != board;
        home.button_data.info.is_batch = home.exist_new_info ? 1 : 0;
        home.announcement_popup =
        [
            .. notices
                .Where(notice => !read.Notices.Contains(notice.Id))
                .Select(notice => new AnnouncementDataEntity
                {
                    popup_id = notice.Id,
                    announcement_img_id = notice.Picture,
                    period_data = notice.IsMonthly ? MonthOf(call.Now) : null,
                }),
        ];
    }

    static EventScheduleEntity MonthOf(DateTimeOffset now)
    {
        var first = new DateTime(now.Year, now.Month, 1);
        return new EventScheduleEntity { start_date = Write(first), end_date = Write(first.AddMonths(1).AddSeconds(-1)) };
    }

    static string Write(DateTime time) => time.ToString("yyyy-MM-dd HH:mm:ss", CultureInfo.InvariantCulture);

    static StartupNotificationRepository Hide(Call call, StartupNotificationRequest request)
    {
        call.Player.Get<ReadNews>().Notices.UnionWith(request.target_popup_list.Intersect(notices.Select(notice => notice.Id)));
        return new StartupNotificationRepository();
    }

    /// <summary>The client asks whenever the player closes the board, and so has seen what there is.</summary>
    static InfoNewCheckRepository ReadBoard(Call call)
    {
        call.Player.Get<ReadNews>().Board = board;
        return new InfoNewCheckRepository();
    }
}
