using VEM.Network.Domain;

namespace VEM.Server;

/// <summary>Today's camp with the player's progress. Bosses from earlier days have escaped.</summary>
sealed class CampVisit
{
    static readonly CampRules rules = CampRules.Values;

    readonly Call call;

    /// <exception cref="Refusal">The main quest has not opened it.</exception>
    public CampVisit(Call call)
    {
        this.call = call;
        Visit = call.VisitEvent(call.RunningEvents(EventKind.Camp).Single().Event.Id);
        if (Book.Released == 0 || Book.ReleasedOn == call.Today)
            return;
        Book.Escaped = Book.Released;
        LetGo(call);
    }

    public EventVisit Visit { get; }
    public CampBook Book => call.Player.Get<CampBook>();

    public CampCostItemDataEntity Ticket
    {
        get
        {
            Description item = call.Describe(Reward.Item(rules.Ticket));
            return new()
            {
                item_id = item.Id,
                illust_id = item.Illust,
                item_name = item.Name,
                have_count = item.Held,
            };
        }
    }

    /// <summary>Why a stage can't be entered; null if it can.</summary>
    public string? LockOf(EventStage stage) => Book.Released == 0 || Book.Released == stage.Id ? null : "ほかのボスを解放中です";

    /// <param name="id">Can come directly from a request.</param>
    /// <exception cref="Refusal">The stage is not one of today's, or another boss is released.</exception>
    public EventStage Enter(long id)
    {
        var (visit, stage) = call.VisitStage(id, EventKind.Camp);
        if (!visit.IsRunning)
            throw Refusal.Notice($"この交流会は{RefusalText.Ended}。");
        return LockOf(stage) is { } text ? throw Refusal.Notice(text) : stage;
    }

    /// <exception cref="Refusal">A boss is released.</exception>
    public void DemandNoneReleased()
    {
        if (Book.Released > 0)
            throw Refusal.Notice("すでにボスを解放しています。");
    }

    public void Release(EventStage stage)
    {
        DemandNoneReleased();
        call.Pay(stage.Cost!);
        // If the player releases a boss again, the last escape need not be announced any more.
        Book.Released = stage.Id;
        Book.ReleasedOn = call.Today;
        Book.Tries = rules.Tries;
        Book.Escaped = 0;
    }

    /// <summary>Lets the released boss escape. The next time he has full HP.</summary>
    /// <param name="isInsured">Whether it counts for the insurance.</param>
    public static void LetGo(Call call, bool isInsured = true)
    {
        var book = call.Player.Get<CampBook>();
        if (EventTable.FindStage(book.Released) is { } stage)
            new EventVisit(call, stage.Event).Progress.Wounds.Heal(stage.Id);
        book.Released = 0;
        book.Tries = 0;
        book.Insurance += isInsured.AsFlag();
    }

    /// <returns>The name of the boss who has escaped; "" if there is none, or the player has been told.</returns>
    public string TakeEscaped()
    {
        string name = EventTable.FindStage(Book.Escaped)?.Boss.Name ?? "";
        Book.Escaped = 0;
        return name;
    }

    /// <returns>The insurance's rewards; empty if it doesn't pay yet.</returns>
    public Reward[] PayInsurance()
    {
        if (Book.Insurance < rules.InsuredAt)
            return [];
        Book.Insurance -= rules.InsuredAt;
        call.Grant(rules.Insurance);
        return rules.Insurance;
    }
}
