namespace VEM.Server;

/// <summary>Counts every deed for the missions, and detects players who return after a long absence.</summary>
sealed class MissionListener : IDeedListener
{
    const int DaysAway = 7;

    public void Hear(Call call, Deed deed)
    {
        if (deed.Kind == DeedKind.DayBegun)
            NoteVisit(call);
        // An event's exchange stays open after its end, and so do the missions that lead there.
        foreach (RunningMissions list in call.Missions(_ => true))
            list.Hear(deed);
    }

    static void NoteVisit(Call call)
    {
        var book = call.Player.Get<MissionBook>();
        if (call.Today >= book.LastVisit?.AddDays(DaysAway))
        {
            foreach (MissionList comeback in call.MissionLists().Where(list => list.Kind == MissionListKind.ComebackCampaign))
                book.Sheets.Remove(comeback.Id);
            book.Return = call.Today;
        }
        else if (book.Return > call.Today.LastCounted())
        {
            book.Return = null;
        }
        book.LastVisit = call.Today;
    }
}
