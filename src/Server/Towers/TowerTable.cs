namespace VEM.Server;

/// <summary>All towers and their floors, from <c>content/World/Towers</c>.</summary>
public static class TowerTable
{
    const int NormalId = 400;

    static readonly IReadOnlyDictionary<int, Tower> towers = Tables.ReadRows("World/Towers", (Tower tower) => tower.Id);
    static readonly Dictionary<int, TowerFloor> floors = towers
        .Values.SelectMany(tower => tower.BuildFloors())
        .ToDictionary(floor => floor.Stage.Id);
    static readonly ILookup<int, TowerFloor> byTower = floors.Values.OrderBy(floor => floor.Number).ToLookup(floor => floor.Tower.Id);

    public static Tower Normal => towers[NormalId];

    /// <summary>The permanent towers, in the order in which they are listed.</summary>
    public static IEnumerable<Tower> Lasting => towers.Values.Where(tower => tower.Extra is null).OrderBy(tower => tower.Id);

    public static IEnumerable<Tower> Extra => towers.Values.Where(tower => tower.Extra is not null);

    /// <summary>The extra tower that is currently running. There is always one.</summary>
    public static Tower RunningTower(this Call call) => Extra.First(tower => call.IsRunning(tower.Extra!.Period));

    /// <exception cref="Refusal">There is no tower with that id and kind.</exception>
    public static Tower Get(int id, Func<Tower, bool>? isOfKind = null) =>
        towers.GetValueOrDefault(id) is { } tower && isOfKind?.Invoke(tower) != false
            ? tower
            : throw Refusal.Notice("その塔は見つかりません。");

    public static TowerFloor? FindFloor(long stage) => stage is > 0 and <= int.MaxValue ? floors.GetValueOrDefault((int)stage) : null;

    /// <summary>Returns a tower's floors, beginning with the lowest.</summary>
    public static IEnumerable<TowerFloor> FloorsOf(Tower tower) => byTower[tower.Id];
}
