Log.Info("QVX");
