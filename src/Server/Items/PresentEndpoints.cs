using VEM.Network.Domain;

namespace VEM.Server;

/// <summary>The present box: its two lists, its history, and receiving.</summary>
sealed class PresentEndpoints : IEndpoints
{
    const int MostAtOnce = 100;
    const int Limited = 1;
    const int Unlimited = 2;
    const int OldestFirst = 2;

    public void Add(EndpointTable table)
    {
        table.On<PresentBoxReciveItemRequest, PresentBoxReciveListEntity>(ApiName.PresentBoxReciveList, List);
        table.On<PresentBoxHistoryListEntity>(ApiName.PresentBoxHistoryList, History);
        table.On<PresentBoxReciveRequeset, PresentBoxReciveEntity>(ApiName.PresentBoxRecive, Receive);
    }

    static PresentBoxReciveListEntity List(Call call, PresentBoxReciveItemRequest request)
    {
        var box = call.Player.Get<PresentBook>();
        box.Sort(call.Now);
        List<Present> waiting = box.Waiting;
        return new()
        {
            have_count = waiting.Count,
            max_count = PresentBook.Capacity,
            all_count = waiting.Count,
            limited_notice_flg = InTab(waiting, Limited).Any().AsFlag(),
            unlimited_notice_flg = InTab(waiting, Unlimited).Any().AsFlag(),
            present_list = [.. InTab(waiting, request.limit_condition).Select(call.AsWaiting)],
        };
    }

    static IEnumerable<Present> InTab(IEnumerable<Present> presents, int tab) =>
        tab is Limited or Unlimited
            ? presents.Where(present => present.End.HasValue == (tab == Limited))
            : throw Refusal.Notice("受取条件が正しくありません。");

    static PresentBoxHistoryListEntity History(Call call)
    {
        List<ReceivedPresent> history = call.Player.Get<PresentBook>().History;
        return new()
        {
            have_count = history.Count,
            max_count = PresentBook.HistoryLength,
            present_list = [.. history.Select(call.AsHistory)],
        };
    }

    static PresentBoxReciveEntity Receive(Call call, PresentBoxReciveRequeset request)
    {
        var box = call.Player.Get<PresentBook>();
        Present[] asked = Asked(call, box, request);
        Present[] open = [.. asked.Where(present => !present.HasEnded(call.Now))];
        box.Sort(call.Now);

        var answer = new PresentBoxReciveEntity
        {
            is_receive_limit = (open.Length < asked.Length).AsFlag(),
            max_count = PresentBook.Capacity,
        };
        List<Granted> taken = [];
        foreach (Present present in open.TakeWhile(_ => taken.Count < MostAtOnce))
        {
            Granted? granted = call.ReceivePresent(present);
            if (granted is not null)
                taken.Add(granted);
            if (granted?.Reward.Count != present.Reward.Count && !call.Fits(present.Reward with { Count = 1 }))
                answer.is_item_count_limit = 1;
        }
        call.Did(DeedKind.PresentReceived, amount: taken.Count);

        var receipt = new Receipt(taken);
        answer.receive_present_list = [.. receipt.Received.Select(call.AsReceived)];
        answer.is_convert_chara_piece = taken.Any(row => row is { Reward.Kind: RewardKind.Character, Instead: not null }).AsFlag();
        answer.present_list = [.. box.Waiting.Select(call.AsWaiting)];
        answer.have_count = answer.all_count = answer.present_list.Length;
        return answer;
    }

    /// <summary>The presents that a request asks for, in the order in which they are received.</summary>
    static Present[] Asked(Call call, PresentBook box, PresentBoxReciveRequeset request)
    {
        if (request.present_box_id != 0)
            return
            [
                box.Waiting.Find(present => present.Id == request.present_box_id)
                    ?? throw Refusal.Notice("そのプレゼントは見つかりません。"),
            ];

        // The client filters by what the list shows: a character who is already there is an item, because she comes as pieces.
        IEnumerable<Present> shown = InTab(box.Waiting, request.limit_condition)
            .Where(present => PresentKinds.Of(call.DescribePrize(present.Reward).Reward).Passes(request.filter_present_type_list));
        return [.. shown.OrderBy(present => request.sort_condition == OldestFirst ? present.Id : -present.Id)];
    }
}
