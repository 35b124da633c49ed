namespace VEM.Title;

public interface ITitleModel : IModel;

public sealed class TitleModel : ITitleModel;
