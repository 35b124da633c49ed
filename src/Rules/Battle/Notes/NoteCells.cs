namespace VEM.Rules.Battle;

static class NoteCells
{
    /// <summary>The different cells of these notes, the nearest to the action line first.</summary>
    public static IEnumerable<int> Cells(this IEnumerable<ZORBattleNote> notes) => notes.Select(note => note.NoteCount).Distinct().Order();

    /// <summary>The n-th of these cells, counted from 1; null if there are fewer.</summary>
    public static int? NthCell(this IEnumerable<ZORBattleNote> notes, int n) =>
        notes.Cells().Where(cell => cell >= 1).ElementAtOrDefault(n - 1) is > 0 and var found ? found : null;
}
