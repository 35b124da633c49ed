namespace VEM.Development;

/// <summary>Repeats one of the battle's effects, without a battle.</summary>
[FromTemplate]
public sealed class EffectTest : TestScene
{
    const int Pause = 5000;

    readonly LatestOperation playing = new();

    CustomDropdown dropdown = null!;
    SceneObject effectRoot = null!;

    protected override void Start()
    {
        string[] names = NamesIn("Assets/AssetBundles/Battle/Effects/", ".prefab");
        dropdown.SetOptions(names.Select((name, i) => new DropdownOption(i, name)));
        dropdown.Selected.Subscribe(i => CreateObject(names[i], playing.Begin(Gone)).Forget());
    }

    async Task CreateObject(string name, CancellationToken stop)
    {
        if (await AssetWrapper<Template>.Hold(EffectManager.PathOf(name), stop) is not { } template)
            return;
        while (true)
        {
            EffectAttackBase effect = template.Instantiate<EffectAttackBase>(effectRoot)!;
            effect.Play();
            using (stop.Register(effect.Object.Destroy))
                await Clock.Delay(Pause, stop);
            effect.Object.Destroy();
        }
    }
}
