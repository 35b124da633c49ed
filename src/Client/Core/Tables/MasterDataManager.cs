namespace VEM.Core;

public sealed class MasterDataManager : SingletonComponent<MasterDataManager>;
